import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { crossSize, WaitOffer } from './WaitOffer';

export function SmallWaitCta() {
  return (
    <WaitOffer style={styles.offer} contentStyle={styles.strip} testID="small-wait-cta">
      <Text variant="labelBold" color={Colors.white} style={flexStyles.shrink1}>
        {i18n.wait.cta.small.title}
      </Text>
      <Icons.chevronRight fill={Colors.white} style={iconSizeStyles.small} />
    </WaitOffer>
  );
}

const styles = StyleSheet.create({
  offer: { marginTop: styleConsts.spacing8 },
  strip: { justifyContent: 'center', gap: styleConsts.spacing4, minHeight: crossSize, paddingHorizontal: crossSize },
});
