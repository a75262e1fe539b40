/*
 * Fills the shared code page with the texts, the endpoints and the follow-up of one registration
 * step. Once the code is accepted, the step that comes next in the registration's list replaces
 * this screen.
 */
import { ApiList } from '@/core/connection/ApiList';
import type { Question } from '@/core/connection/request';
import { replaceScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { CodePage } from '../components/CodePage';
import { registration } from './steps';

/**
 * The request for a new code, made with the temporary token because the person has no login yet.
 */
const another: Question = {
  path: ApiList.RESEND_VERIFY,
  fields: { type: '1' },
  token: 'temporary',
  outlivesLogin: false,
};

/** The fourth step: a code proves that the email address is the person's own. */
export const VerifyPhone = ({ route }: ScreenProps<'VerifyPhone'>) => (
  <CodePage
    text="6 digit Code has been sent to your email address."
    buttonText="Verify and Create Account"
    path={ApiList.PHONE_VERIFY}
    another={another}
    onDone={() => replaceScreen(route, registration.after('VerifyPhone'))}
  />
);
