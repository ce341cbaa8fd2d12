import UXCam from "react-native-ux-cam";
import type { Service } from "./messages";

export const startRecording = (userAppKey: string): Service => ({
  "uxcam start"() {
    UXCam.optIntoSchematicRecordings();
    UXCam.startWithConfiguration({ userAppKey });
  },
  "uxcam screen": ({ name }) => UXCam.tagScreenName(name),
  "uxcam stop": () => UXCam.stopSessionAndUploadData(),
});
