import type { ScreenProps } from '@/navigation/routes';

import { ContactCode } from './components/ContactCode';

/** Verifies the phone number of a request for help. After this second step the request is sent. */
export function VerifyPhoneNumber({ route }: ScreenProps<'VerifyPhoneNumber'>) {
  const { helpData } = route.params;
  return (
    <ContactCode
      heading="Verify Phone"
      text="Enter 6 digit code sent your phone number."
      contact="phone"
      fields={{ mobile: helpData.phone, email: helpData.email, type: 1 }}
      helpData={helpData}
    />
  );
}
