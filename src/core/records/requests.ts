import type { FilePart } from '@/platform/files';

/** What people fill in who ask the community for something, by the names that the server gives it. */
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

/** What is sent of it, and its pictures. */
export type SentRequest = Partial<RequestForm> & { 'image[]': FilePart[] };
