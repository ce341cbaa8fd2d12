const handlers: (() => boolean)[] = [];

document.addEventListener("keydown", (event) => {
  if (event.key === "Escape") handlers.findLast((handler) => handler());
});

/** Escape stands for the phone's "back". */
export function onBackKey(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}
