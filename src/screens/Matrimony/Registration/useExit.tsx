import { useState } from 'react';

import { Dialog } from '@/components/overlay/Dialog';
import { ManageData } from '@/core/connection/ManageData';
import { showToast } from '@/core/device/toast';
import { useBackKey } from '@/core/hooks/useBackKey';
import { open } from '@/navigation/open';

import { getMatriProfileDetails, getMatrimonyDashboard } from '../data';
import { registration } from './answers';

/** Ends the registration, with a profile that others see once it is approved. */
export function finish() {
  void getMatriProfileDetails(ManageData.LoginUserID);
  void getMatrimonyDashboard();
  open('MatrimonyMain');
  registration.begin();
  showToast('Your profile is created, Please wait for its approval.');
}

/** Nobody goes back behind the creation: the back key asks whether the rest is to be left out. */
export function useExit(text: string) {
  const [isAsking, ask] = useState(false);
  useBackKey(() => ask(true));
  return {
    ask: () => ask(true),
    question: isAsking && (
      <Dialog
        title="Exit or Continue"
        text={text}
        confirmText="Exit"
        cancelText="Continue"
        onConfirm={finish}
        onCancel={() => ask(false)}
      />
    ),
  };
}
