/*
 * Shows one post with its comments, or whichever state stands in for it: a spinner, a retry, a
 * line saying the post was not found, or a dialog with a refusal. usePost supplies the page and
 * useItemOptions the deeds on it, and both go down together to FeedPostDetail, so the navigation
 * bar and the comments open the same options sheet. A refusal outranks the other outcomes once the
 * first load is over, because trying again would not change it.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { feedAnalytics } from "#/analytics/feedAnalytics";
import { colors } from "#/domain/constants/colors";
import { useScreen } from "#/navigation/useScreen";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { useDialog } from "#/ui/dialogs/useDialog";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { MoreOptionsIcon } from "#/ui/icons/feed";
import { BodyText1 } from "#/ui/typography/Typography";
import { reportImpression } from "../post/reports";
import { FeedPostDetail } from "./FeedPostDetail";
import { useItemOptions } from "./useItemOptions";
import { usePost } from "./usePost";

/** A post and what members say about it. */
export function FeedPostDetailScene() {
  const { params, goBack } = useScreen("FeedPostDetail");
  const { postId, belongsTo, selectedCommentId } = params;
  const found = usePost(postId, selectedCommentId);
  // The hook takes an undefined post while nothing is held, so it can be called before the load
  // ends, as the order of hooks requires.
  const options = useItemOptions(found.post);
  const dialog = useDialog();
  const { refusal } = found;
  // A post held from an earlier visit is not enough: it stays hidden through the first load and
  // after an error or a refusal.
  const isShown = !found.isFirst && !found.error && !refusal && found.post !== undefined;

  useEffect(() => feedAnalytics.analyticsScreen.feedPostDetail(postId), [postId]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as in a list.
  useEffect(() => {
    // The post's record is left out of the dependencies, so renewing the same post reports nothing
    // more, while hiding and showing it again does. The second check is for the type checker, as
    // isShown already implies a post.
    if (isShown && found.post) reportImpression(found.post);
  }, [isShown, postId]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once.
  useEffect(() => {
    if (!refusal) return;
    // With a refusal the page below the bar has no text or retry of its own, so the dialog gives
    // the reason and its button leads back.
    dialog.show({
      title: strings.error,
      subTitle: refusal,
      negativeText: strings.close,
      onPressNegative: goBack,
    });
  }, [refusal]);

  return (
    <View style={{ flex: 1, backgroundColor: colors.white }}>
      <PresentedNavigationBar
        title={strings.post_title}
        showBack
        onPressLeft={goBack}
        rightView={
          isShown ? (
            <View role="img" aria-label={strings.more}>
              <MoreOptionsIcon />
            </View>
          ) : null
        }
        onPressRight={() => options.open({})}
      />
      {found.isFirst ? activityIndicator("large") : null}
      {found.error && !refusal ? <TryAgain {...found} /> : null}
      {!found.isFirst && !found.error && !refusal && !found.post ? (
        <BodyText1 style={styles.gone}>{strings.post_not_found}</BodyText1>
      ) : null}
      {isShown && found.post ? (
        <FeedPostDetail
          page={found}
          post={found.post}
          belongsTo={belongsTo}
          startsAtEnd={Boolean(selectedCommentId)}
          options={options}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ gone: { padding: 20, textAlign: "center" } });
