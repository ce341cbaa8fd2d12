import type { PropsWithChildren } from "react";
import { GigModal } from "../../modals/GigModal";
import { PlainHeader } from "../PlainHeader";

type Props = PropsWithChildren<{ title: string; onRequestClose: () => void }>;

/** Whatever has to do with a code. Its buttons are part of the content, to scroll with it. */
export const CodeModal = ({ title, onRequestClose, children }: Props) => (
  <GigModal
    visible
    shouldPersistTaps
    headerTitle={title}
    header={<PlainHeader title={title} onClose={onRequestClose} />}
    button={null}
    onRequestClose={onRequestClose}
  >
    {children}
  </GigModal>
);
