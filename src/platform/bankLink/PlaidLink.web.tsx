import { useEffect, useRef } from "react";
import { linkPage, type PlaidLinkProps, readMessage } from "./link";

/** The page on which the user signs in to their bank. A frame doesn't tell when it can't be loaded. */
export function PlaidLink({ onMessage }: PlaidLinkProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useRef(onMessage);
  hear.current = onMessage;

  useEffect(() => {
    function read({ source, data }: MessageEvent) {
      // Every frame of the browser can send messages here.
      const message = source === frame.current?.contentWindow && readMessage(data);
      if (message) hear.current(message);
    }
    addEventListener("message", read);
    return () => removeEventListener("message", read);
  }, []);

  return <iframe ref={frame} title="Plaid Link" src={linkPage()} style={{ flex: 1, border: 0 }} />;
}
