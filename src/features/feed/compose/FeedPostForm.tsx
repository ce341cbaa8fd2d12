/*
 * Opens either the page for writing a post or a hint to join groups first. Both windows are given
 * `visible`, and `isInNoGroup` decides between them, so at most one shows at a time. The props
 * that aren't taken out here go on to `PostPage` unchanged.
 */
import type { FeedId } from "#/domain/records/feed";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { BodyText1, Header2 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";
import { ModalSimpleWithButton } from "../kit/ModalSimpleWithButton";
import { PostPage } from "./PostPage";
import { hasNoGroup } from "./useGroups";

type Props = {
  visible: boolean;
  /** The group of the page that opens the form. */
  group?: FeedId;
  /** Without a post. */
  onExit: () => void;
  onPosted: (target: FeedId) => void;
  onGoToGroups?: () => void;
};

/** Here a member writes a post. Who is in no group is led to them. */
export function FeedPostForm({ visible, onGoToGroups, ...page }: Props) {
  const isInNoGroup = useWorkerState(({ feed }) => hasNoGroup(feed));
  const { onExit } = page;
  return (
    <>
      <Window slides visible={visible && !isInNoGroup} onRequestClose={onExit}>
        <PostPage {...page} />
      </Window>
      <ModalSimpleWithButton
        name={strings.join_groups_cta_header}
        visible={visible && isInNoGroup}
        onClose={onExit}
        buttonTitle={strings.go_to_groups}
        onButtonPress={() => {
          // Closes first, so that the hint doesn't stay open over the screen that `onGoToGroups`
          // may lead to. Without that function the button only closes.
          onExit();
          onGoToGroups?.();
        }}
      >
        <Header2 role="heading" style={{ marginBottom: 15 }}>
          {strings.join_groups_cta_header}
        </Header2>
        <BodyText1>{strings.join_groups_cta_description}</BodyText1>
      </ModalSimpleWithButton>
    </>
  );
}
