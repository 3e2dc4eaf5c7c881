/*
 * Shows a maker's text and, below it, a link that is opened through openOrTell.
 */
import type { TextStyle } from 'react-native';
import { Pressable } from '@/design-system/pressable/Pressable';
import { Text } from '@/design-system/typography/Text';
import { openOrTell } from '../public/openOrTell';

/**
 * The pages spread a translation entry into these props, so content and link must keep the names
 * of its fields.
 */
interface MakerTextProps {
  content: string;
  link: { text: string; url: string };
  linkStyle?: TextStyle;
}

/** What a maker says of itself, and the way to its web site. */
export function MakerText({ content, link, linkStyle }: MakerTextProps) {
  return (
    <>
      <Text align="center">{content}</Text>
      <Pressable testID="openUrl" accessibilityRole="link" onPress={() => openOrTell(link.url)}>
        <Text variant="heading4" style={linkStyle}>
          {link.text}
        </Text>
      </Pressable>
    </>
  );
}
