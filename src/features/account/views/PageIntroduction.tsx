/*
 * Draws a heading with its description below it, as siblings in a fragment, so that the parent
 * lays out each of them. The line limit reaches only the description and the test id only the
 * heading.
 */
import { MenuPageHeading } from '@/design-system/menu/MenuPageHeading';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { Text } from '@/design-system/typography/Text';

interface Props {
  heading: string;
  description: string;
  numberOfLines?: number;
  testID?: string;
}

export function PageIntroduction({ heading, description, numberOfLines, testID }: Props) {
  return (
    <>
      <MenuPageHeading text={heading} style={menuStyles.pageHeadingWithDescription} testID={testID} />
      <Text style={menuStyles.description} numberOfLines={numberOfLines}>
        {description}
      </Text>
    </>
  );
}
