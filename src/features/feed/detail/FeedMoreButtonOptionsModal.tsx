/*
 * Draws the sheet of choices for a post or comment and passes each press on to a callback. What is
 * the member's own can be deleted, what is another's can be reported, and editing is offered for
 * an own comment but not for an own post. The buttons don't close the sheet, so that is up to
 * whoever sets `visible`.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableB";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { Sheet } from "#/ui/modals/Sheet";

type Props = {
  visible: boolean;
  isOwn: boolean;
  isComment: boolean;
  isDeleting: boolean;
  onEdit: () => void;
  onDelete: () => void;
  onReport: () => void;
  onClose: () => void;
};

/** What a member can do with a post or a comment. */
export const FeedMoreButtonOptionsModal = ({
  visible,
  isOwn,
  isComment,
  isDeleting,
  onEdit,
  onDelete,
  onReport,
  onClose,
}: Props) => (
  <Sheet name={strings.more} visible={visible} onRequestClose={onClose}>
    <View style={styles.options}>
      {isOwn && isComment ? (
        <KelvoButton type="borderedDarkText" onPress={onEdit} style={styles.edit}>
          {strings.edit}
        </KelvoButton>
      ) : null}
      {isOwn ? (
        <KelvoButton type="bordered" isLoading={isDeleting} onPress={onDelete} {...red}>
          {strings.delete}
        </KelvoButton>
      ) : (
        <KelvoButton type="bordered" onPress={onReport} {...red}>
          {strings.report}
        </KelvoButton>
      )}
    </View>
  </Sheet>
);

const styles = StyleSheet.create({
  options: { gap: 10 },
  edit: { borderColor: colors.separator },
  red: { borderColor: colors.pomodoro },
  redText: { color: colors.pomodoro },
});

/**
 * This reads `styles` as the module loads and so must stay below it. The component above can use
 * both because it is drawn later.
 */
const red = {
  style: styles.red,
  textStyle: styles.redText,
  activityIndicatorColor: colors.pomodoro,
};
