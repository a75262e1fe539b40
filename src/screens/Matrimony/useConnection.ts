import type { Standing } from '@/core/records/matrimony';

import { connectionOf } from './matches';
import { useOwnProfile } from './useOwnProfile';

/**
 * How a member stands to the one who is signed in. It needs the own approval, which whoever comes by a
 * notification hasn't seen yet.
 */
export const useConnection = (member: Standing) => connectionOf(member, useOwnProfile().value);
