import type { FeedId, FeedPost } from "#/domain/records/feed";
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
  groupInfoFromScene?: FeedId;
  /** `track` is false after a post. */
  closeFeedPostForm: (track?: boolean) => void;
  /** The post went to another group than that of the page. */
  goToFeedGroupDetailScene: (post: Pick<FeedPost, "target">) => void;
  onRefresh?: () => void;
  /** Selects a tab of the feed's home. */
  onIndexChange?: (index: number) => void;
};

const GROUPS_TAB = 1;

/** Here a member writes a post. Who is in no group is led to them. */
export function FeedPostForm({ visible, onIndexChange, ...page }: Props) {
  const isInNoGroup = useWorkerState(({ feed }) => hasNoGroup(feed));
  const close = () => page.closeFeedPostForm();
  return (
    <>
      <Window slides visible={visible && !isInNoGroup} onRequestClose={close}>
        <PostPage {...page} />
      </Window>
      <ModalSimpleWithButton
        name={strings.join_groups_cta_header}
        visible={visible && isInNoGroup}
        onClose={close}
        buttonTitle={strings.go_to_groups}
        onButtonPress={() => {
          close();
          onIndexChange?.(GROUPS_TAB);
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
