const handlers: (() => boolean)[] = [];

document.addEventListener("keydown", (event) => {
  // A system dialog keeps the key to itself.
  const isTaken = document.querySelector("dialog[open]");
  if (event.key === "Escape" && !isTaken) handlers.findLast((handler) => handler());
});

/** Escape is the phone's back key. */
export function onBackKey(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}
