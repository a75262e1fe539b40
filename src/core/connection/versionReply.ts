import { versionDeviceType } from '@/platform/system/device';

import { record, text } from '../records/shape';
import { ManageData } from './ManageData';
import { askVersion } from './sending';

const answer = record({ isUpdate: text });

/**
 * Whether this version can still be used; null without an answer. The request is sent when this file loads.
 */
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
