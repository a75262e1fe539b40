import { Page } from '@/components/page/Page';
import { Loaded } from '@/components/status/Loaded';
import type { ScreenProps } from '@/navigation/routes';

import { Conversation } from './Conversation';
import { usePartner } from './usePartner';

/** The conversation with another member. It opens when the app knows who the other member is. */
export function MessageScreen({ route }: ScreenProps<'MessageScreen'>) {
  const { partner, failed, searchAgain } = usePartner(route.params);
  if (partner) return <Conversation partner={partner} />;
  return (
    <Page title="Chat">
      <Loaded
        value={partner}
        failed={failed}
        failedText="This conversation could not be loaded."
        onRetry={searchAgain}
      >
        {() => null}
      </Loaded>
    </Page>
  );
}
