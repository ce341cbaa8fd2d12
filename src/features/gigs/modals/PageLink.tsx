import { useState } from "react";
import { StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { BodyText1 } from "#/ui/typography/Typography";
import { FullScreenDialogLayout } from "#/ui/web/FullScreenDialogLayout";

type Props = {
  children: string;
  url: string;
  title?: string;
  /** The worker has come back from the page. */
  onReturn?: () => void;
};

/** A link in a sentence. Its page opens above the modal, and leads back to it. */
export function PageLink({ children, url, title, onReturn }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  function close() {
    setIsOpen(false);
    onReturn?.();
  }
  return (
    <>
      <BodyText1 accessibilityRole="link" onPress={() => setIsOpen(true)} style={styles.link}>
        {children}
      </BodyText1>
      {isOpen ? <FullScreenDialogLayout url={url} title={title} onPressCustomBack={close} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  link: { fontFamily: "ProximaNova-Semibold", color: colors.basil },
});
