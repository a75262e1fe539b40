import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Failure } from '@/components/status/Failure';
import { Colors } from '@/components/theme/Colors';
import { ApiList } from '@/core/connection/ApiList';
import { WebPage } from '@/platform/views/WebPage';

interface ServerPageProps {
  /** The path of the page on the server. */
  path: string;
  title: string;
}

/** Shows a web page of the server. If the page fails to load, a button tries again. */
export function ServerPage({ path, title }: ServerPageProps) {
  const [tries, setTries] = useState(1);
  const [failed, setFailed] = useState(false);
  const tryAgain = () => {
    setFailed(false);
    setTries(tries + 1);
  };

  return (
    <>
      <WebPage
        key={tries}
        address={ApiList.BASE_URL + path}
        title={title}
        onFailure={() => setFailed(true)}
      />
      {failed && (
        <View style={styles.failure}>
          <Failure text="This page can't be shown right now." onRetry={tryAgain} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  failure: { ...StyleSheet.absoluteFill, backgroundColor: Colors.Common_White },
});
