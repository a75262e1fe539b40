import { ApiList } from '@/core/connection/ApiList';
import { list } from '@/core/records/shape';
import { ngoDashboard, type NgoProfile, ngoProfile, ngoType } from '@/core/records/ngo';
import type { Id } from '@/core/records/shape';
import { open } from '@/navigation/open';

// The pages say themselves when nothing has come.

export const DASHBOARD = { path: ApiList.GETNGOS, reads: ngoDashboard, quiet: true };
export const OWN_NGOS = { path: 'api/getMyNgo', reads: list<NgoProfile>(ngoProfile), quiet: true };
export const ALL_NGOS = {
  path: ApiList.GETNGOALL_SEARCH,
  reads: list<NgoProfile>(ngoProfile),
  quiet: true,
};
export const NGO_TYPES = { path: ApiList.GETNGOTYPE, reads: list(ngoType), quiet: true };

export const detailsOf = (ngo_id: Id) => ({
  path: ApiList.GETNGODETAILS,
  fields: { ngo_id },
  reads: ngoProfile,
  quiet: true,
});

/** Where a picture lies on the server; "" where there is none. */
export const pictureOf = ({ file_path, filename }: { file_path: string; filename: string }) =>
  file_path && filename && file_path + filename;

/** Whoever has registered an NGO can change it. `ownerId` is "" for a member without any. */
export function openNgo(ngo: NgoProfile, ownerId: Id) {
  const isOwn = ngo.user_id === ownerId;
  open('NgoDetails', { ngoDetails: ngo, ...(isOwn && { type: 0 }) });
}
