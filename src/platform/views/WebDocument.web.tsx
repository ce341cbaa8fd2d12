type Props = { url: string; zoom?: number; onLoad: () => void; onFail: () => void };

/** Fills its parent with a page of the web. A frame doesn't tell when its page can't be loaded. */
export const WebDocument = ({ url, onLoad }: Props) => (
  <iframe title={url} src={url} onLoad={() => onLoad()} style={{ flex: 1, border: 0 }} />
);
