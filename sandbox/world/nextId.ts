import type { World } from "./world";

/** For whatever is new in the world. */
export const nextId = (world: World) => ++world.lastId;
