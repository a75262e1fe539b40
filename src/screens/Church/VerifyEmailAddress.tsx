import type { ScreenProps } from '@/navigation/routes';

import { ContactCode } from './components/ContactCode';

/** The first step after a request for help was written. */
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
