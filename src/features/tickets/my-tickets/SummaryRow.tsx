/*
 * Lays out one row with an icon, a name with an optional detail, and a status column at the right.
 * The caller supplies the status as data, including an optional button and whether to show a
 * spinner, so the row itself knows nothing of purchases or reservations.
 */
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Spinner } from '@/design-system/spinner/Spinner';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { deviceDimensions } from '@/platform/device/deviceDimensions';

/**
 * The label stands above the value, and the button, if there is an action, below both.
 */
export interface RowStatus {
  label: string;
  value: string;
  /**
   * Adds a spinner at the end of the row; the value is shown all the same.
   */
  isWaiting?: boolean;
  /** What the traveller can do about it. */
  action?: { text: string; onPress: () => void };
  /**
   * Lands on the text of the value, while the row's own testID is on the outer view.
   */
  testID?: string;
}

/**
 * An undefined detail takes up no line, whereas an empty string would still render a text.
 */
interface Props {
  icon: IconComponent;
  name: string;
  detail?: string;
  status: RowStatus;
  testID?: string;
}

/** The full-width row of something that can't be used: not yet, or no longer. */
export function SummaryRow({ icon: Icon, name, detail, status, testID }: Props) {
  // A narrow device loses the icon and gets smaller status texts, which leaves more room for the
  // name. The button's spoken label adds that name, as in "Retry, Day ticket", so that equal
  // buttons in several rows can be told apart; it follows the spread action so that it takes
  // precedence.
  const { isNarrowDevice } = deviceDimensions();
  return (
    <View style={styles.row} testID={testID}>
      {!isNarrowDevice && <Icon fill={Colors.squidInk} style={iconSizeStyles.extraLarge} testID="ticket_left" />}
      <View style={styles.middle}>
        <Text variant="heading5">{name}</Text>
        {detail !== undefined && <Text>{detail}</Text>}
      </View>
      <View style={styles.status}>
        <Text variant={isNarrowDevice ? 'label' : 'paragraph'} align="right" maxFontSizeMultiplier={1.25}>
          {status.label}
        </Text>
        <Text
          variant={isNarrowDevice ? 'labelBold' : 'paragraphBold'}
          align="right"
          maxFontSizeMultiplier={1.25}
          testID={status.testID}
        >
          {status.value}
        </Text>
        {status.action && (
          <TextButton
            variant="secondary"
            size="small"
            {...status.action}
            accessibilityLabel={`${status.action.text}, ${name}`}
            style={styles.action}
          />
        )}
      </View>
      {status.isWaiting && <Spinner style={styles.spinner} />}
    </View>
  );
}

/**
 * The middle takes the space that is left, and the status is held to 150, which is also why its
 * texts grow by at most a quarter with the system's font size. The spinner's negative margin takes
 * spacing8 off the row's gap, to bring it closer to the status it belongs to.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing16,
    minHeight: 70,
    paddingVertical: styleConsts.spacing8,
    paddingHorizontal: styleConsts.spacing16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.clearBlue,
    backgroundColor: Colors.white,
  },
  middle: { flex: 1 },
  status: { maxWidth: 150 },
  action: { marginTop: styleConsts.spacing8 },
  spinner: { marginLeft: -styleConsts.spacing8 },
});
