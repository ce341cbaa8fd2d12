import { onDevice } from "../simulator/simulator.web";
import { takeFromAddress } from "./takeFromAddress.web";

/** The sandbox's page opens links. `?link=…` is the one that opened the app. */
export const getLaunchUrl = async () => takeFromAddress("link");

/** It no longer stands in the address. */
export const forgetLaunchUrl = () => {};

export const onUrl = (listener: (url: string) => void) =>
  onDevice("url", ({ url }) => listener(url));

/** The addresses of phone apps lead nowhere here. */
export const canOpenUrl = async (url: string) => /^(https?|mailto|sms|tel):/.test(url);
export const openUrl = async (url: string) => {
  window.open(url, "_blank", "noopener");
};
