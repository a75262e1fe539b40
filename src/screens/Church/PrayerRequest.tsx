import { ApiList } from '@/core/connection/ApiList';

import { RequestPage } from './components/RequestPage';
import { useRequest } from './useRequest';

/** The form with which somebody asks the community to pray. */
export function PrayerRequest() {
  const { send, ...sending } = useRequest(
    ApiList.PRAYER_REQUEST,
    'Prayer request submitted successfully.',
  );
  return (
    <RequestPage
      title="Prayer Request"
      text="Please fill out this form."
      {...sending}
      onSend={(request) => void send(request)}
    />
  );
}
