/*
 * Draws one row of the options menu, with an icon, a label and room for children below the label.
 * The row has three states: ready, loading and unavailable. Loading blocks the press, while an
 * unavailable row remains pressable and opens a modal with the reason instead of running its
 * action.
 */
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { OopsModal } from '../OopsModal';

interface Props extends PropsWithChildren {
  /**
   * Also the key of the label in the translations and the start of the default test id: "share"
   * gives "share-button".
   */
  id: 'refresh' | 'save' | 'saved' | 'share' | 'calendar';
  icon: IconComponent;
  onPress(): void;
  /** A spinner in the icon's place; meanwhile a press does nothing. */
  isLoading?: boolean;
  /** Greys the row; a press then tells this. */
  whyNot?: string;
  testID?: string;
}

export function OptionPressable({
  id,
  icon: Icon,
  onPress,
  isLoading = false,
  whyNot,
  testID = `${id}-button`,
  children,
}: Props) {
  // Only remembers that the reason was asked for; the text itself comes from whyNot at each
  // render.
  const [isExplaining, setIsExplaining] = useState(false);
  const color = whyNot ? Colors.whaleGrey : Colors.squidInk;
  // Only loading disables the row, because a greyed one must still take the press that explains
  // it. Loading goes before the reason: the spinner shows and presses stop even when whyNot is
  // set. The modal needs both the flag and a reason, so it vanishes if the reason lapses while it
  // is open.
  return (
    <>
      <PressableWithOnPressedStyle
        onPress={whyNot ? () => setIsExplaining(true) : onPress}
        disabled={isLoading}
        accessibilityState={{ busy: isLoading }}
        onPressedColor={Colors.clearBlue}
        style={styles.row}
        testID={testID}
      >
        {isLoading ? (
          <Spinner size="small" style={iconSizeStyles.large} />
        ) : (
          <Icon fill={color} style={iconSizeStyles.large} />
        )}
        <View style={flexStyles.flex1}>
          <Text variant="paragraphBold" color={color}>
            {i18n.planner.journey.options[id]}
          </Text>
          {children}
        </View>
      </PressableWithOnPressedStyle>
      {isExplaining && whyNot && (
        <OopsModal
          message={whyNot}
          backdropColor={Colors.brandBlue}
          onClose={() => setIsExplaining(false)}
          testID="option-disabled-modal"
          closeTestID="dismiss-modal"
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing16, padding: styleConsts.spacing16 },
});
