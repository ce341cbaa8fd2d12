/*
 * Gives each sign-in provider its name and round icon. The introduction view spreads an entry into
 * a button, and askProvider uses the name as a dialog title. Because the table is a Record over
 * Provider, a new provider doesn't compile until it has an entry here.
 */
import type { ComponentType } from "react";
import { Circle, Path } from "react-native-svg";
import type { Provider } from "#/platform/socialSignIn/types";
import { strings } from "#/strings/tableA";
import { Drawing } from "#/ui/icons/Drawing";

/**
 * The circles of radius 22 around 22,22 fill this exactly, and the provider row in the view is 44
 * high as well.
 */
const SIZE: [number, number] = [44, 44];

function FacebookIcon() {
  return (
    <Drawing size={SIZE}>
      <Circle cx={22} cy={22} r={22} fill="#1877F2" />
      <Path
        d="M24.3 44V26.7h5.6l1-6.3h-6.6v-3.9c0-1.9.9-3.4 3.5-3.4h3.4V7.7c-.6-.1-2.6-.4-4.9-.4-5 0-8.4 3-8.4 8.5v4.6h-5.7v6.3h5.7V44z"
        fill="white"
      />
    </Drawing>
  );
}

function AppleIcon() {
  return (
    <Drawing size={SIZE}>
      <Circle cx={22} cy={22} r={22} fill="black" />
      <Path
        d="M22 17.2c1.2 0 2.7-1.3 4.8-1.3 1.7 0 3.4.9 4.4 2.4-3.9 2.4-3.2 7.6.7 9.2-1 2.7-3 5.9-5.2 5.9-1.7 0-2.3-1.1-4.4-1.1s-2.8 1.1-4.4 1.1c-2.5 0-6-5.5-6-10.4 0-4.4 2.7-7 5.8-7 1.9 0 3.2 1.2 4.3 1.2zM22 14.6c-.2-2.9 2-5.6 4.9-6 .4 3-2.1 5.9-4.9 6z"
        fill="white"
      />
    </Drawing>
  );
}

function GoogleIcon() {
  // Each arc starts where the one before it ends, on one circle of radius 9.5. Butt ends keep a
  // colour from running over its neighbour, and the last path turns inwards with H22 to form the
  // bar.
  return (
    <Drawing size={SIZE} strokeWidth={4.2} strokeLinecap="butt">
      <Circle cx={22} cy={22} r={22} fill="white" />
      <Path d="M28.7 15.3A9.5 9.5 0 0 0 13.77 17.25" stroke="#EA4335" />
      <Path d="M13.77 17.25A9.5 9.5 0 0 0 13.77 26.75" stroke="#FBBC05" />
      <Path d="M13.77 26.75A9.5 9.5 0 0 0 28.1 29.28" stroke="#34A853" />
      <Path d="M28.1 29.28A9.5 9.5 0 0 0 31.5 22H22" stroke="#4285F4" />
    </Drawing>
  );
}

/** Where people have accounts already. */
export const providerLooks: Record<Provider, { name: string; Icon: ComponentType }> = {
  facebook: { name: strings.facebook.trim(), Icon: FacebookIcon },
  apple: { name: "Apple", Icon: AppleIcon },
  google: { name: strings.google_plus, Icon: GoogleIcon },
};
