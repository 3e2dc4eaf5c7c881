import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { Pressable } from '@/design-system/pressable/Pressable';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

export function GoBackLink({ onPress }: { onPress(): void }) {
  return (
    <Pressable onPress={onPress} hitSlop={10} accessibilityLabel={i18n.general.back} style={styles.link}>
      <Icons.chevronLeft fill={Colors.royalBlue} style={iconSizeStyles.small} />
      <Text variant="link">{i18n.general.back}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: styleConsts.spacing4 },
});
