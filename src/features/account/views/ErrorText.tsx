import { Colors } from '@/design-system/colors/Colors';
import { Announcement, type AnnouncementProps } from '@/design-system/typography/Announcement';

/** What is wrong with a form. */
export function ErrorText(props: AnnouncementProps) {
  return <Announcement variant="labelBold" color={Colors.warningRed} {...props} />;
}
