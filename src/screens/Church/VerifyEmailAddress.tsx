import type { ScreenProps } from '@/navigation/routes';

import { ContactCode } from './components/ContactCode';

/** Verifies the email address of a request for help. This is the first step after the form. */
export function VerifyEmailAddress({ route }: ScreenProps<'VerifyEmailAddress'>) {
  const { helpData } = route.params;
  return (
    <ContactCode
      heading="Verify Email"
      text="Enter 6 digit code sent your mail address."
      contact="email"
      fields={{ email: helpData.email, type: 2 }}
      helpData={helpData}
    />
  );
}
