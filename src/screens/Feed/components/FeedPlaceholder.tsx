/*
 * Fills the feed's place while there are no posts, in one of three states: empty, failed or
 * loading. The two flags pick the state, and `onRetry` serves both the refresh button of the empty
 * state and the retry of the failure. The two small shimmers are exported because the feed's
 * header uses them too while the profile is absent.
 */
import { StyleSheet, View } from 'react-native';

import { ImageAssets } from '@/components/picture/ImageAssets';
import { EmptyState } from '@/components/status/EmptyState';
import { Failure } from '@/components/status/Failure';
import { Shimmer } from '@/components/status/Shimmer';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';

interface FeedPlaceholderProps {
  /** True if the server has answered that there are no posts. */
  isEmpty: boolean;
  failed: boolean;
  onRetry: () => void;
}

/** Shown instead of the feed while there are no posts. */
export function FeedPlaceholder({ isEmpty, failed, onRetry }: FeedPlaceholderProps) {
  // Checked before `failed`, so if both flags are set the empty state is shown. With neither set,
  // the loading state below remains.
  if (isEmpty) {
    return (
      <EmptyState
        picture={ImageAssets.box}
        text="No posts yet. Write the first one."
        action={{ text: 'Refresh', onPress: onRetry }}
      />
    );
  }
  if (failed) return <Failure text="The feed could not be loaded." onRetry={onRetry} />;
  // The first row has the same padding and border as the member row of the header, so that little
  // moves when the real one replaces it.
  return (
    <View style={styles.page}>
      <View style={styles.member}>
        <NameShimmer />
        <PictureShimmer />
      </View>
      <View accessible role="progressbar" aria-label="Loading the feed" style={styles.posts}>
        {[1, 2, 3].map((post) => (
          <Shimmer key={post} width="100%" height={240} customStyles={styles.post} />
        ))}
      </View>
    </View>
  );
}

/**
 * The shimmer for the picture is 44 wide with a radius of 22, which makes it a circle of the same
 * size as the avatar in the header.
 */
export const NameShimmer = () => <Shimmer width={50} height={26} customStyles={styles.name} />;
export const PictureShimmer = () => (
  <Shimmer width={44} height={44} customStyles={styles.picture} />
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: moderateScale(15),
    borderBottomWidth: 1,
    borderBottomColor: Colors.PartitionLineGreyColor,
  },
  name: { borderRadius: 4 },
  picture: { borderRadius: 22 },
  posts: { gap: 20, paddingTop: 15, paddingHorizontal: 10 },
  post: { borderWidth: 1, borderColor: '#eee', borderRadius: 4 },
});
