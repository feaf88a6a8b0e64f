import { shareDocument } from '@/core/files/files'

/** Hands a JPEG of the content server to the share sheet. Nothing depends on it, so a failure is not told. */
export const onShare = ({ url, message }: { url: string; message: string }) =>
  void shareDocument({ name: 'Oza Pim', fileType: 'jpg', url, message }).catch(() => undefined)
