import { ApiList } from '@/core/connection/ApiList';

import { RequestPage } from './components/RequestPage';
import { useRequest } from './useRequest';

/** The form with which somebody shares an experience of faith with the community. */
export function MyTestimony() {
  const { send, ...sending } = useRequest(
    ApiList.MY_TESTIMONY,
    'Your testimony added successfully!',
  );
  return (
    <RequestPage
      title="My Testimony"
      text="Please fill up this form."
      {...sending}
      onSend={(request) => void send(request)}
    />
  );
}
