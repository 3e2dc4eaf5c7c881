/*
 * Gives the debt and missed check-in modals their common layout: a title, an explanation and a
 * link button, with the trips scrolling along below. It loads nothing and takes its texts and
 * address from the caller.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Icons } from '@/design-system/icons/Icons';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { openAddress } from '@/platform/address-opener/openAddress';

/**
 * The description is placed directly in a View, so it must be an element such as Text or Markdown
 * and not a bare string.
 */
interface Props {
  title: string;
  description: ReactNode;
  /** The payment scheme's page on which the traveller puts it right. */
  link: { text: string; address: string };
}

/** What is wrong with a card and what to do about it, above the trips concerned. */
export function WarningPage({ title, description, link, children }: PropsWithChildren<Props>) {
  // The children stand outside the padded block, so the trip panels can run the full width and set
  // their own side padding.
  return (
    <ScrollViewScreen contentContainerStyle={styles.page}>
      <View style={styles.top}>
        <Text variant="heading4" accessibilityRole="header">
          {title}
        </Text>
        {description}
        <TextButton
          variant="primary"
          size="small"
          text={link.text}
          iconRight={Icons.externalLink}
          accessibilityRole="link"
          onPress={() => openAddress(link.address)}
          style={styles.link}
        />
      </View>
      {children}
    </ScrollViewScreen>
  );
}

/**
 * flex-start keeps the button as wide as its text instead of stretching it across the column.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: styleConsts.screenBottomPadding },
  top: { gap: styleConsts.spacing8, padding: styleConsts.spacing16 },
  link: { alignSelf: 'flex-start', marginTop: styleConsts.spacing4 },
});
