const handlers: (() => boolean)[] = [];

function onKeyDown(event: KeyboardEvent) {
  // A system dialog keeps the key to itself.
  const isTaken = document.querySelector("dialog[open]");
  if (event.key === "Escape" && !isTaken) handlers.findLast((handler) => handler());
}

// Text fields let no key through, so it is heard on its way to them.
document.addEventListener("keydown", onKeyDown, { capture: true });

/** Escape is the phone's back key. */
export function onBackKey(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}
