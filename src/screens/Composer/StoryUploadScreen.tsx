/*
 * Previews the picked files page by page and shares them all as one story. Sending takes two
 * steps: `upload` brings the files to the server, then `postStory` shares the addresses that came
 * back. The route closes only when both have succeeded; after a failure the send button can be
 * pressed again. The preview keeps just the index of the current page, which decides which video
 * may play.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pager } from '@/components/list/Pager';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { Icon } from '@/components/picture/Icon';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Picture } from '@/components/picture/Picture';
import { PressArea } from '@/components/press/PressArea';
import { Colors } from '@/components/theme/Colors';
import { edges } from '@/components/theme/safeArea';
import { height, moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { ManageData } from '@/core/connection/ManageData';
import { ask } from '@/core/connection/request';
import { useSending } from '@/core/hooks/useSubmit';
import { filled, list, text } from '@/core/records/shape';
import type { StoryFile } from '@/core/records/stories';
import { closeScreen, goBack } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { type FilePart, releaseFile } from '@/platform/files/files';
import { postStory } from '@/shared/stories/requests';
import { isVideo } from '@/shared/stories/stories';

/** Shows the files of a new story before they are shared. */
export function StoryUploadScreen({ route }: ScreenProps<'StoryUploadScreen'>) {
  const files = route.params.selectedImagesVideo;
  const [current, setCurrent] = useState(0);
  const { busy, share } = useStoryUpload(files, () => closeScreen(route));
  // Nothing happens when the screen opens. The cleanup releases each file when the screen unmounts
  // or gets another list.
  useEffect(() => () => files.forEach(({ uri }) => releaseFile(uri)), [files]);
  return (
    <View style={styles.page}>
      <PressArea label="Cancel" onPress={() => goBack()} style={styles.cancel}>
        <Icon source={ImageAssets.cancel} size={36} />
      </PressArea>
      <Pager
        pages={files}
        onPage={setCurrent}
        renderPage={(file, index) =>
          isVideo(file) ? (
            <VideoPlayer
              controls
              uri={file.uri}
              // The video never starts by itself. It stops when its page is left.
              playing={index === current ? undefined : false}
              style={styles.file}
            />
          ) : (
            <Picture
              source={file.uri}
              fit="contain"
              label={`Picture ${index + 1} of ${files.length}`}
              style={styles.file}
            />
          )
        }
      />
      <PressArea label="Share story" onPress={() => void share()} style={styles.send}>
        <Icon source={ImageAssets.sendWithBg} size={56} />
      </PressArea>
      {busy && <ProgressBar busy={busy} />}
    </View>
  );
}

/**
 * Uploads the files and shares them as a story, even if the page is closed meanwhile. If only the second
 * step fails, the next try doesn't upload them again.
 */
function useStoryUpload(files: FilePart[], onShared: () => void) {
  const { busy, send } = useSending();
  // Holds the result of the first step between two tries. It is a ref because nothing on the page
  // is drawn from it, so a change needs no new render.
  const uploaded = useRef<StoryFile[]>(undefined);

  const share = () =>
    send(async (onProgress) => {
      // A failed upload gives undefined, so the next press uploads again. After a successful one
      // the list stays, and a retry goes straight to `postStory` with the same ids.
      uploaded.current ??= await upload(files, onProgress);
      if (uploaded.current && (await postStory(uploaded.current))) onShared();
    });
  return { busy, share };
}

/**
 * Sends all files in one request and describes each as a part of a story. Any answer other than
 * `done` gives undefined, which the caller takes as "not uploaded yet".
 */
async function upload(
  files: FilePart[],
  onProgress: (done: number) => void,
): Promise<StoryFile[] | undefined> {
  const answer = await ask({
    path: ApiList.STATUS_UPLOAD,
    fields: { 'image[]': files },
    reads: filled(list(text)),
    retry: true,
    onProgress,
  });
  if (answer.kind !== 'done') return undefined;
  // Shared by all files of this upload; the index makes each id unique. Two files uploaded at time
  // 1700000000000 by member 7 get `1700000000000_7_0` and `1700000000000_7_1`.
  const name = `${Date.now()}_${ManageData.LoginUserID}`;
  // The answer holds only addresses, so each gets its type from the picked file at the same
  // position. This relies on the server keeping the order of the files. An address without such a
  // file gets an empty type.
  return answer.data.map((uri, index) => ({
    uri,
    id: `${name}_${index}`,
    type: files[index]?.type ?? '',
  }));
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'space-between',
    paddingTop: edges.top,
    paddingBottom: edges.bottom,
    backgroundColor: Colors.Common_BLACK,
  },
  cancel: { alignSelf: 'flex-start', margin: moderateScale(12) },
  file: { width: '100%', height: height * 0.74 },
  send: { alignSelf: 'flex-end', margin: moderateScale(12) },
});
