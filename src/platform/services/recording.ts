import UXCam from "react-native-ux-cam";
import type { Service } from "./messages";

export const startRecording = (userAppKey: string): Service => ({
  "uxcam start"() {
    UXCam.optIntoSchematicRecordings();
    // Passwords, card numbers and the like are typed all over the apps, and can be revealed there.
    UXCam.occludeAllTextFields(true);
    UXCam.startWithConfiguration({ userAppKey });
  },
  "uxcam screen": ({ name }) => UXCam.tagScreenName(name),
  "uxcam hide": () => UXCam.occludeSensitiveScreen(true),
  "uxcam show": () => UXCam.occludeSensitiveScreen(false),
  "uxcam stop": () => UXCam.stopSessionAndUploadData(),
});
