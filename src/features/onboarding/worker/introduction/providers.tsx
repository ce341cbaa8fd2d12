import type { ComponentType } from "react";
import { Circle, Path } from "react-native-svg";
import type { Provider } from "#/platform/socialSignIn/socialSignIn";
import { strings } from "#/strings/tableA";
import { Drawing } from "#/ui/icons/Drawing";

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
        d="M22 17.2c1.2 0 2.700-1.300 4.800-1.300 1.700 0 3.400.9 4.400 2.400-3.900 2.400-3.200 7.600.7 9.200-1 2.700-3 5.900-5.200 5.900-1.700 0-2.300-1.100-4.400-1.100s-2.800 1.100-4.400 1.100c-2.500 0-6-5.500-6-10.400 0-4.400 2.700-7 5.800-7 1.900 0 3.200 1.200 4.300 1.200zM22 14.600c-.2-2.900 2-5.600 4.900-6 .4 3-2.100 5.900-4.900 6z"
        fill="white"
      />
    </Drawing>
  );
}

function GoogleIcon() {
  return (
    <Drawing size={SIZE} strokeWidth={4.2} strokeLinecap="butt">
      <Circle cx={22} cy={22} r={22} fill="white" />
      <Path d="M28.700 15.300A9.500 9.500 0 0 0 13.770 17.250" stroke="#EA4335" />
      <Path d="M13.770 17.250A9.500 9.500 0 0 0 13.770 26.750" stroke="#FBBC05" />
      <Path d="M13.770 26.750A9.500 9.500 0 0 0 28.100 29.280" stroke="#34A853" />
      <Path d="M28.100 29.280A9.500 9.500 0 0 0 31.500 22H22" stroke="#4285F4" />
    </Drawing>
  );
}

/** Where people have accounts already. */
export const providerLooks: Record<Provider, { name: string; Icon: ComponentType }> = {
  facebook: { name: strings.facebook.trim(), Icon: FacebookIcon },
  apple: { name: "Apple", Icon: AppleIcon },
  google: { name: strings.google_plus, Icon: GoogleIcon },
};
