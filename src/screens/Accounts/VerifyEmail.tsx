import { ApiList } from '@/core/connection/ApiList';
import { openFrom } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { CodePage } from './components/CodePage';

/** Asks for the code that lets somebody set a new password. */
export const VerifyEmail = ({ route }: ScreenProps<'VerifyEmail'>) => (
  <CodePage
    text="Enter 6 digit code sent your registered mail."
    buttonText="Verify"
    path={ApiList.EMAIL_VERIFY}
    another={{ path: ApiList.RESEND_VERIFY, fields: { email: route.params.email, type: '2' } }}
    onDone={() => openFrom(route, 'ResetPassword')}
  />
);
