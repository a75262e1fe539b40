import { versionDeviceType } from '@/platform/device';

import { record, text } from '../records/shape';
import { ManageData } from './ManageData';
import { askVersion } from './sending';

const answer = record({ isUpdate: text });

/** Whether this version may run, asked as soon as this file is read; null: the server didn't say. */
export const versionReply = askVersion({
  version: ManageData.CURRENT_APP_VERSION,
  device_type: versionDeviceType,
}).then(
  ({ status, data }) => {
    const isAnswer = status === 200 || status === 1;
    const said = isAnswer ? answer.read(data) : undefined;
    return said ? { current: said.isUpdate === '1' } : null;
  },
  () => null,
);
