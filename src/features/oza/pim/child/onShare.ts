import { shareDocument } from '@/core/files/files'

/** Opens the share sheet with a JPEG from the content server. A failure has no consequences and isn't shown. */
export const onShare = ({ url, message }: { url: string; message: string }) =>
  void shareDocument({ name: 'Oza Pim', fileType: 'jpg', url, message }).catch(() => undefined)
