import { onDevice } from "../simulator/simulator.web";

/** The sandbox's page opens links. `?link=…` is the one that opened the app. */
export async function getLaunchUrl(): Promise<string | null> {
  const url = new URL(location.href);
  const link = url.searchParams.get("link");
  url.searchParams.delete("link");
  if (link !== null) history.replaceState(null, "", url);
  return link;
}

export const onUrl = (listener: (url: string) => void) =>
  onDevice("url", ({ url }) => listener(url));

export const canOpenUrl = async (_url: string) => true;
export const openUrl = async (url: string) => {
  window.open(url, "_blank", "noopener");
};
