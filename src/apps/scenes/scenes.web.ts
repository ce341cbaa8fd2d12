import { whenIdle } from "#/platform/startUp/whenIdle";
import { strings } from "#/strings/tableB";
import { openNext } from "#/ui/dialogs/dialogs";
import type * as All from "./all";

/**
 * The screens that the route trees name. Their code comes after the first screen, so that it doesn't
 * have to wait for the others.
 */

type Scenes = typeof All;
let scenes: Scenes | undefined;

async function fetchScenes() {
  scenes ??= await import("./chunk.web");
}

whenIdle()
  .then(fetchScenes)
  .catch(() => {});

/** The same for somebody who waits. Without a connection they are asked to try again. */
async function bringScenes(): Promise<void> {
  try {
    await fetchScenes();
  } catch {
    const notice = { subTitle: strings.no_connection_to_kelvo, positiveText: strings.try_again };
    await new Promise<void>((onClosed) => openNext(notice, { onClosed }));
    await bringScenes();
  }
}

/** Names the screens of a feature before their code is here. */
const of = <Feature extends keyof Scenes>(feature: Feature) =>
  new Proxy({} as Scenes[Feature], {
    get(_, name) {
      const screen = () => scenes && Reflect.get(scenes[feature] as object, name)();
      return Object.assign(screen, { fetchCode: () => (scenes ? undefined : bringScenes()) });
    },
  });

export const booking = of("booking");
export const businessAccount = of("businessAccount");
export const calendar = of("calendar");
export const feed = of("feed");
export const gigs = of("gigs");
export const hiring = of("hiring");
export const onboarding = of("onboarding");
export const profile = of("profile");
export const social = of("social");
export const homes = of("homes");
