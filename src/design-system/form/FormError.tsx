import { Colors } from '../colors/Colors';
import { Announcement, type AnnouncementProps } from '../typography/Announcement';

/** What is wrong with a form or one of its fields. */
export function FormError(props: AnnouncementProps) {
  return <Announcement variant="label" color={Colors.warningRed} {...props} />;
}
