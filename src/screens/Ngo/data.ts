import { ApiList } from '@/core/connection/ApiList';
import { ngoDashboard, type NgoProfile, ngoProfile, ngoType } from '@/core/records/ngo';
import { type Id, list } from '@/core/records/shape';
import { open } from '@/navigation/open';

// With `quiet` there are no toasts about failures, because the pages show them.

export const DASHBOARD = { path: ApiList.GETNGOS, reads: ngoDashboard, quiet: true };
export const OWN_NGOS = {
  path: ApiList.GETMYNGOS,
  reads: list<NgoProfile>(ngoProfile),
  quiet: true,
};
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

/** The path of a picture on the server; "" if there is none. */
export const pictureOf = ({ file_path, filename }: { file_path: string; filename: string }) =>
  file_path && filename && file_path + filename;

/**
 * Opens the page of an NGO. Its owner gets a button to edit it. `ownerId` is "" for members without an NGO.
 */
export function openNgo(ngo: NgoProfile, ownerId: Id) {
  const isOwn = ngo.user_id === ownerId;
  open('NgoDetails', { ngoDetails: ngo, ...(isOwn && { type: 0 }) });
}
