import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/design-system/buttons/IconButton';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { RouteIllustrationHorizontal } from './RouteIllustrationHorizontal';

interface InvertButtonProps {
  onInvertPress: () => void;
  onRetryPress: () => void;
  isLoading: boolean;
  isError: boolean;
}

interface Props {
  departureName: string;
  arrivalName: string;
  /** With these the traveller can turn the route round. */
  invertButtonProps?: InvertButtonProps;
}

export function JourneyDetailsRouteHeader({ departureName, arrivalName, invertButtonProps }: Props) {
  return (
    <View style={styles.row}>
      <Text variant="paragraphBold" align="right" style={styles.name}>
        {departureName}
      </Text>
      {invertButtonProps ? <InvertButton {...invertButtonProps} /> : <RouteIllustrationHorizontal />}
      <Text variant="paragraphBold" style={styles.name}>
        {arrivalName}
      </Text>
    </View>
  );
}

function InvertButton({ onInvertPress, onRetryPress, isLoading, isError }: InvertButtonProps) {
  const { refreshButton, swapButton } = i18n.planner.journey.journeyRouteHeader;
  return (
    <IconButton
      size="small"
      variant="secondaryInverse"
      icon={isError ? Icons.refresh : Icons.switch}
      isLoading={isLoading}
      accessibilityLabel={(isError ? refreshButton : swapButton).accessibilityLabel}
      onPress={isError ? onRetryPress : onInvertPress}
      style={styles.invert}
      testID="invert-button"
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: styleConsts.spacing8 },
  name: { flex: 1 },
  invert: { transform: [{ rotate: '90deg' }], backgroundColor: Colors.clearBlue },
});
