/*
 * Shows an options card with a title and a chevron button that opens and closes it. While closed
 * it shows the info text instead of the children. The open state lives in this component alone and
 * starts closed, so a parent can't steer it.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { OptionRow } from './OptionRow';
import { OptionsCard } from './OptionsCard';

interface JourneyOptionTogglePaneProps {
  testID: string;
  title: string;
  /** Stands in place of the children while the pane is closed. */
  info: string;
}

export function JourneyOptionTogglePane({
  testID,
  title,
  info,
  children,
}: PropsWithChildren<JourneyOptionTogglePaneProps>) {
  // Closing unmounts the children, so state that they keep themselves is gone when the pane opens
  // again.
  const [isOpen, setIsOpen] = useState(false);
  const Chevron = isOpen ? Icons.chevronUp : Icons.chevronDown;
  // The label that is read out changes with the state and is followed by the title, which tells
  // several panes on one screen apart.
  const { accessibilityLabel } = i18n.planner.options.collapsible[isOpen ? 'isOpen' : 'isClosed'];
  return (
    <OptionsCard>
      <OptionRow title={title}>
        <Pressable
          testID={testID}
          accessibilityLabel={`${accessibilityLabel}: ${title}`}
          accessibilityState={{ expanded: isOpen }}
          hitSlop={styleConsts.spacing8}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.toggle}
        >
          <Chevron fill={Colors.white} style={iconSizeStyles.small} />
        </Pressable>
      </OptionRow>
      {isOpen ? children : <Text>{info}</Text>}
    </OptionsCard>
  );
}

const styles = StyleSheet.create({
  toggle: { padding: styleConsts.spacing8, borderRadius: styleConsts.borderRadius8, backgroundColor: Colors.squidInk },
});
