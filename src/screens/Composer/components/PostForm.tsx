/*
 * Holds the state of a post while it is written or edited, and hands the finished content to the
 * screen through one callback. Text, audience and open sheet live here, while the files live in
 * the attachments hook. The files are split into media and sounds, which decides what can still be
 * added: media take away the sound button, and a sound hides the whole picker bar. Sending first
 * checks the faults, then collects the trimmed text, the audience and the new files.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Fault, useSaidFault } from '@/components/form/Fault';
import { GrowingField } from '@/components/form/GrowingField';
import { useFaults } from '@/components/form/useFaults';
import { HeaderIcon } from '@/components/page/HeaderIcon';
import { Page } from '@/components/page/Page';
import { Pictures } from '@/components/picture/ImageAssets';
import { moderateScale, textBoxScale } from '@/components/theme/ScreenSizing';
import type { Busy } from '@/core/hooks/useSubmit';
import { ConstantData } from '@/core/text/ConstantData';
import { lengthFault } from '@/core/text/formRules';
import type { FilePart } from '@/platform/files/files';

import type { Attachment } from '../attachments';
import { type Audience, audienceOf, type AudienceTexts } from '../audiences';
import type { OwnPost } from '../records';
import { forgetText, unsentText } from '../unsentTexts';
import { useAttachments } from '../useAttachments';
import { AttachmentGrid } from './AttachmentGrid';
import { AttachmentListSheet } from './AttachmentListSheet';
import { AudienceSheet } from './AudienceSheet';
import { Author } from './Author';
import { ClipCard } from './ClipCard';
import { PickerBar } from './PickerBar';
import { VideoViewForPost } from './VideoViewForPost';

export interface PostContent {
  description: string;
  /** Empty if it isn't known. The server then takes the member's default. */
  share_with: Audience | '';
  /**
   * Holds just the newly picked files. Files that are already on the server are not sent again.
   */
  files: FilePart[];
}

interface PostFormProps {
  title: string;
  /** The name of the button that sends the form, for screen readers. */
  action: string;
  audienceTexts: AudienceTexts;
  /** A name of an audience with at least this length is shortened. */
  longName: number;
  /** The member's default audience. */
  usualAudience?: number;
  /** The post that is edited, if it isn't a new one. */
  post?: OwnPost;
  longestText?: number;
  /** If there is only one video, a press plays it instead of opening the list of files. */
  playsOnPress?: boolean;
  busy: Busy;
  onSend: (content: PostContent) => void;
}

/** The form for a new post or an existing one. */
export function PostForm({ title, action, post, busy, onSend, ...look }: PostFormProps) {
  // A kept text wins over the description of the post. It is read as the initial state, so later
  // changes of the post don't overwrite what the member types.
  const [text, setText] = useState(unsentText(post?.id) ?? post?.description ?? '');
  // The kept text is deleted in an effect, after the state above has taken it over. Deleting it
  // during rendering could lose it if React renders again before the form is mounted.
  useEffect(() => forgetText(post?.id), [post?.id]);
  const { files, add, remove } = useAttachments(post);
  /** How many times files were chosen that are still being read. */
  const [readings, setReadings] = useState(0);
  const beginReading = () => {
    // Both updates work on the latest count, so readings may overlap. Two that run together take
    // it from 0 to 1 to 2, and back to 0 when both have ended. The send button is marked busy
    // while the count is above 0.
    setReadings((count) => count + 1);
    return () => setReadings((count) => count - 1);
  };
  const media = files.filter(({ kind }) => kind !== 'sound');
  const sounds = files.filter(({ kind }) => kind === 'sound');

  // The default audience may be loaded late. It never replaces the member's choice.
  const [chosen, choose] = useState(audienceOf(post?.share_with));
  const usual = audienceOf(look.usualAudience);
  // This is worked out at each render, so a default that arrives late shows up as long as nothing
  // has been chosen.
  const audience = chosen ?? usual;

  const [sheet, setSheet] = useState<'audience' | 'media'>();
  const [played, play] = useState<Attachment>();
  // Two videos, or a single picture, open the list of files even if this option is set.
  const playsOnPress = look.playsOnPress && media.length === 1 && media[0].kind === 'video';

  // One file of any kind is enough for a post without text. A text of spaces alone counts as
  // empty.
  const isEmpty = text.trim() === '' && files.length === 0;
  // The length is checked on the trimmed text because that is what gets sent. Spaces at the ends
  // can't cause a fault here, although they do count towards the field's own maximum.
  const faults = useFaults({
    text: isEmpty
      ? ConstantData.MESSAGE_ERROR_PLEASE_DESCRIPTION
      : lengthFault(text.trim(), look.longestText),
  });
  const { fault, ref } = faults.of('text');
  const { id, said } = useSaidFault(fault);

  function send() {
    if (faults.found()) return;
    // Attachments without a part add nothing to the result. With two files from the server and one
    // new photo, the list has one entry.
    const picked = files.flatMap(({ part }) => part ?? []);
    onSend({ description: text.trim(), share_with: audience ?? '', files: picked });
  }

  return (
    <Page
      title={title}
      busy={busy}
      actions={
        <HeaderIcon picture={Pictures.right} label={action} busy={readings > 0} onPress={send} />
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Author
          audience={look.audienceTexts[audience ?? 3][0]}
          longName={look.longName}
          onAudience={() => setSheet('audience')}
        />
        <View>
          <GrowingField
            {...said}
            ref={ref}
            aria-label="Your post"
            placeholder="Write your post...."
            value={text}
            maxLength={look.longestText}
            onChangeText={setText}
            style={styles.text}
          />
          <Fault id={id} text={fault} />
        </View>
        {media.length > 0 && (
          <AttachmentGrid
            files={media}
            label={playsOnPress ? 'Play video' : 'Edit pictures and videos'}
            onPress={() => (playsOnPress ? play(media[0]) : setSheet('media'))}
            onRemove={remove}
          />
        )}
        {sounds.map((sound) => (
          <ClipCard key={sound.key} file={sound} onRemove={() => remove(sound)} />
        ))}
      </ScrollView>
      {sounds.length === 0 && (
        <PickerBar offersSound={media.length === 0} onPick={add} onReading={beginReading} />
      )}

      {sheet === 'audience' && (
        <AudienceSheet
          texts={look.audienceTexts}
          chosen={audience}
          usual={usual}
          onChoose={choose}
          onClose={() => setSheet(undefined)}
        />
      )}
      {sheet === 'media' && (
        <AttachmentListSheet
          files={media}
          onPlay={play}
          onRemove={remove}
          onClose={() => setSheet(undefined)}
        />
      )}
      {played && <VideoViewForPost address={played.address} onClose={() => play(undefined)} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  form: { gap: moderateScale(12), padding: moderateScale(15) },
  text: { minHeight: 40, maxHeight: textBoxScale(120) },
});
