import type { Standing } from '@/core/records/matrimony';

import { connectionOf } from './matches';
import { useOwnProfile } from './useOwnProfile';

/**
 * How somebody is connected with the member. That depends on the member's own approval, which is loaded here
 * if the home page hasn't been open.
 */
export const useConnection = (member: Standing) => connectionOf(member, useOwnProfile().value);
