/*
 * Draws one comment with its replies, which are indented below it. The comment and each reply go
 * through the same `Said` row, where a missing `onAnswer` marks a reply. Under the bubble, a row
 * shows either the age, like and reply controls, or, if sending did not succeed, the reason with
 * the actions to send again or delete. Likes, answers and visits are passed up to the parent,
 * while the actions for unsent comments go straight to the comment room.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/components/picture/Avatar';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { UnsentActions } from '@/components/press/UnsentActions';
import { TimeAgo } from '@/components/text/TimeAgo';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle, inRow } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import type { PostComment } from '@/core/records/posts';
import type { Id } from '@/core/records/shape';
import { abbreviateNumber } from '@/core/text/AppUtils';

import { reactionColor } from '../../reactions';
import { isCommentLiked, type ShownComment, type UnsentComment } from '../commentList';
import { sendAgain, unsentComments } from '../commentRoom';

/**
 * Whether the replies are expanded is held by the parent, so `onExpand` only asks for it. `onLike`
 * without an argument means the comment itself, and with an id that reply.
 */
interface CommentItemProps {
  comment: ShownComment;
  expanded: boolean;
  onExpand: () => void;
  onAnswer: () => void;
  /** Likes the comment, or one of its replies. */
  onLike: (reply?: Id) => void;
  /** If it is missing, names can't be pressed. */
  onAuthor?: (author: PostComment) => void;
}

/**
 * False for a comment without `unsent`, and also while it is being sent. Any other state counts as
 * not sent.
 */
const isNotSent = ({ unsent }: ShownComment) => !!unsent && unsent.state !== 'sending';

/** A comment and its replies. Until the replies are expanded, only those that could not be sent are shown. */
export function CommentItem(props: CommentItemProps) {
  const { comment, expanded, onExpand, onAnswer, onLike, onAuthor } = props;
  const replies = comment.reply ?? [];
  // With 5 replies of which 1 could not be sent, 1 is shown, and as 1 < 5 the button for more
  // appears. Once expanded, 5 < 5 is false and the button goes. If there are no replies, or all of
  // them could not be sent, it doesn't appear at all.
  const shown = expanded ? replies : replies.filter(isNotSent);
  return (
    <View>
      <Said comment={comment} onAnswer={onAnswer} onLike={() => onLike()} onAuthor={onAuthor} />
      <View style={styles.replies}>
        {shown.map((reply) => (
          <Said
            key={reply.id}
            comment={reply}
            onLike={() => onLike(reply.id)}
            onAuthor={onAuthor}
          />
        ))}
        {shown.length < replies.length && (
          <PressArea onPress={onExpand} style={styles.more}>
            <Text style={CommonStyle.fontMedium12Grey}>View more replies</Text>
          </PressArea>
        )}
      </View>
    </View>
  );
}

/**
 * `onLike` takes no id here, because `CommentItem` has already bound it to the comment or the
 * reply of this row.
 */
interface SaidProps extends Pick<CommentItemProps, 'comment' | 'onAuthor'> {
  onLike: () => void;
  /** Replies can't be answered. */
  onAnswer?: () => void;
}

/**
 * Besides offering "Reply", the presence of `onAnswer` sets the size of the picture: 35 with it,
 * 40 without. The picture is hidden from screen readers because the name next to it does the same
 * when pressed.
 */
function Said({ comment, onLike, onAnswer, onAuthor }: SaidProps) {
  const { full_name, profile_image, unsent } = comment;
  // Stays undefined if `onAuthor` is missing. That disables both the picture and the name, and
  // takes the button role from the name.
  const visit = onAuthor && (() => onAuthor(comment));
  return (
    <View role="article" aria-label={full_name} style={styles.said}>
      <PressArea aria-hidden tabIndex={-1} disabled={!visit} onPress={visit}>
        <Avatar source={profile_image} size={onAnswer ? 35 : 40} />
      </PressArea>
      <View style={styles.column}>
        <View style={styles.bubble}>
          <PressArea
            role={visit ? 'button' : 'none'}
            disabled={!visit}
            onPress={visit}
            style={styles.name}
          >
            <Text style={CommonStyle.fontMedium13}>{full_name}</Text>
          </PressArea>
          <Text style={CommonStyle.fontRegular13}>{comment.comment}</Text>
        </View>
        {unsent && isNotSent(comment) ? (
          <NotSent comment={unsent} />
        ) : (
          <Below comment={comment} onLike={onLike} onAnswer={onAnswer} />
        )}
      </View>
    </View>
  );
}

/**
 * A comment that is still being sent is drawn here too, as `Said` passes only the other unsent
 * states to `NotSent`. So `unsent` means "sending" in this row, and it disables liking and
 * answering. The word and the heart both call `onLike`; the heart is announced as an image with
 * the number of likes.
 */
function Below({ comment, onLike, onAnswer }: SaidProps) {
  const { created_date, like_on_comment, unsent } = comment;
  const liked = isCommentLiked(comment);
  const likes = `${abbreviateNumber(like_on_comment)}`;
  return (
    <View style={styles.below}>
      <Text style={CommonStyle.fontRegular11Grey7070}>
        <TimeAgo time={created_date} />
      </Text>
      <PressArea aria-pressed={liked} disabled={!!unsent} onPress={onLike} style={styles.action}>
        <Text style={[CommonStyle.fontMedium12, { color: reactionColor(liked) }]}>
          {liked ? 'Liked' : 'Like'}
        </Text>
      </PressArea>
      {onAnswer && (
        <PressArea disabled={!!unsent} onPress={onAnswer} style={styles.action}>
          <Text style={[CommonStyle.fontMedium12, styles.answer]}>Reply</Text>
        </PressArea>
      )}
      <PressArea
        role="img"
        label={`${likes} likes`}
        tabIndex={-1}
        disabled={!!unsent}
        onPress={onLike}
        style={[styles.action, styles.likes]}
      >
        <Picture
          source={liked ? Pictures.RedFillLikeIcon : ImageAssets.WhiteFillLikeIcon}
          fit="contain"
          style={styles.heart}
        />
        <Text style={CommonStyle.fontRegular11Grey7070}>{likes}</Text>
      </PressArea>
    </View>
  );
}

/**
 * Sending again needs the whole unsent comment, but discarding needs only its `number`. The reason
 * is left out if there is none.
 */
function NotSent({ comment }: { comment: UnsentComment }) {
  return (
    <View style={styles.below}>
      <Text style={[CommonStyle.fontRegular12, styles.failed]}>Not sent</Text>
      {comment.reason !== undefined && (
        <Text style={[CommonStyle.fontRegular12, styles.reason]}>{comment.reason}</Text>
      )}
      <UnsentActions
        onSendAgain={() => sendAgain(comment)}
        onDelete={() => unsentComments.discard(comment.number)}
      />
    </View>
  );
}

/**
 * Used between picture and bubble and again in the indent of the replies, so that a change moves
 * both together.
 */
const GAP = moderateScale(10);

const styles = StyleSheet.create({
  said: { flexDirection: 'row', gap: GAP, paddingBottom: moderateScale(8) },
  column: { flex: 1 },
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: 2,
    paddingHorizontal: moderateScale(12),
    paddingVertical: moderateScale(8),
    borderRadius: moderateScale(12),
    borderTopLeftRadius: moderateScale(3),
    backgroundColor: Colors.Chat_Textinput_Bg,
  },
  name: { alignSelf: 'flex-start' },
  below: {
    ...inRow(4),
    paddingLeft: moderateScale(4),
  },
  action: { padding: moderateScale(6) },
  answer: { color: Colors.PhotoBorderColor },
  likes: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginLeft: 'auto',
    paddingRight: 0,
  },
  heart: { width: moderateScale(15), height: moderateScale(15) },
  failed: { color: Colors.Common_Red },
  reason: { flexShrink: 1 },
  replies: { paddingLeft: moderateScale(35) + GAP },
  more: { alignSelf: 'flex-start', paddingBottom: moderateScale(16) },
});
