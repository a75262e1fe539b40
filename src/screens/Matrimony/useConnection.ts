import type { Standing } from '@/core/records/matrimony';

import { connectionOf } from './matches';
import { useOwnProfile } from './useOwnProfile';

/**
 * How the member is connected with another one. This depends on the approval of the member's own profile,
 * which is loaded if necessary.
 */
export const useConnection = (member: Standing) => connectionOf(member, useOwnProfile().value);
