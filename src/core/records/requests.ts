import type { FilePart } from '@/platform/files/files';

/** A form with which people ask the community for help. The names are those of the server's fields. */
interface RequestForm {
  full_name: string;
  email: string;
  phone: string;
  address1: string;
  address2: string;
  subject: string;
  description: string;
  video_url: string;
}

/** The fields that are sent, with the pictures. Each kind of request uses only some fields. */
export type SentRequest = Partial<RequestForm> & { 'image[]': FilePart[] };
