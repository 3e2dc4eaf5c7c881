import { FormError } from '@/design-system/form/FormError';
import type { AnnouncementProps } from '@/design-system/typography/Announcement';

/** In the account what is wrong is told in bold. */
export function ErrorText(props: AnnouncementProps) {
  return <FormError variant="labelBold" {...props} />;
}
