/*
 * Keeps track of which item the options sheet is about and carries out what is chosen there.
 * Opening the sheet stores the item; from it, editing and reporting move the item into a state of
 * their own, and deleting sends the request at once. The scene passes the result down, where the
 * sheet, the editor and the report each read their part.
 */
import { useCallback, useState } from "react";
import type { FeedComment } from "#/domain/records/feed";
import { useScreen } from "#/navigation/useScreen";
import { isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import type { HeldPost } from "#/state/social/feed/FeedState";
import { deleteComment, deletePost } from "#/state/social/feed/sending";
import { useAct } from "#/ui/hooks/useAct";
import { groupOf } from "../post/openFromPost";
import { reportDeletedComment, reportDeletedPost } from "./reports";

/** One of the comments, or else the post itself. */
export type Item = { comment?: FeedComment };

/** What a member does with a post or a comment. Each deed is about the item it was chosen for. */
export function useItemOptions(post: HeldPost | undefined) {
  const dispatch = useAppDispatch();
  const { goBack } = useScreen("FeedPostDetail");
  // Until the member's id is known it counts as 0.
  const userId = useWorkerState(({ me }) => me.id) ?? 0;
  // An empty item stands for the post itself, and it is also the state before anything was opened.
  const [item, setItem] = useState<Item>({});
  const [isOpen, setIsOpen] = useState(false);
  const [edited, setEdited] = useState<FeedComment>();
  // Undefined means that no report is open, while an empty item means the post is being reported.
  // Test for undefined, not for a comment.
  const [reported, setReported] = useState<Item>();
  const { comment } = item;
  const close = () => setIsOpen(false);

  async function remove() {
    if (!post) return nothingToAsk;
    if (comment) {
      const result = await dispatch(deleteComment(comment));
      if (isSuccess(result)) reportDeletedComment(post, userId);
      return result;
    }
    const { id: postId, foreign_id: postForeignId } = post;
    // The post's ids and group are read before the request, and the report afterwards uses the
    // same captured post, even if the store has dropped it.
    const result = await dispatch(deletePost({ postId, postForeignId, userId, ...groupOf(post) }));
    if (isSuccess(result)) reportDeletedPost(post, userId);
    return result;
  }

  const removing = useAct(remove, () => {
    close();
    // Without its post the page has no purpose, so it goes back. After a deleted comment it stays,
    // and editing ends if that very comment was being edited: deleting 8 leaves an edit of 7
    // alone.
    if (!comment) goBack();
    else if (comment.id === edited?.id) setEdited(undefined);
  });

  // For isOwn both ids are compared as strings, so "42" and 42 match. With no post and no comment
  // the answer is false.
  return {
    open: useCallback((opened: Item) => {
      // Nothing but state setters is used here, and React keeps those stable, so open can stay the
      // same function through every render.
      setItem(opened);
      setIsOpen(true);
    }, []),
    sheet: {
      visible: isOpen,
      isComment: comment !== undefined,
      isOwn: String(comment ? comment.user_id : post?.actor.id) === String(userId),
      isDeleting: removing.isBusy,
      onClose: close,
      onEdit() {
        close();
        setEdited(comment);
      },
      onDelete: removing.run,
      onReport() {
        // Closing leaves the item in place, so it can still be handed on afterwards.
        close();
        setReported(item);
      },
    },
    edited,
    endEdit: () => setEdited(undefined),
    reported,
    endReport: () => setReported(undefined),
  };
}

export type ItemOptions = ReturnType<typeof useItemOptions>;
