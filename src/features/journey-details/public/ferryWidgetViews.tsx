import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';
import type { PressableProps } from '@/design-system/pressable/Pressable';
import { PressableWithOnPressedStyle } from '@/design-system/pressable/PressableWithOnPressedStyle';
import { Spinner } from '@/design-system/spinner/Spinner';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';

export function HasNotAddedFerryWidgetView({ onPress, loading }: { onPress(): void; loading: boolean }) {
  const { title, description } = i18n.planner.journey.ferryCta.before;
  return (
    <Banner
      title={title}
      description={description}
      onPress={onPress}
      disabled={loading}
      testID="ferry-widget-not-added-button"
    >
      {loading ? <Spinner color={Colors.white} /> : <Icons.plus fill={Colors.white} style={iconSizeStyles.normal} />}
    </Banner>
  );
}

export function HasAddedFerryWidgetView() {
  const navigator = useAppNavigator();
  return (
    <Banner
      title={i18n.planner.journey.ferryCta.after.title}
      onPress={() => navigator.planner.navigateToDashboard()}
      testID="ferry-widget-added-button"
    >
      <Icons.chevronRight fill={Colors.white} style={iconSizeStyles.small} />
    </Banner>
  );
}

interface BannerProps extends Pick<PressableProps, 'onPress' | 'disabled' | 'testID'> {
  title: string;
  description?: string;
  children: ReactNode;
}

function Banner({ title, description, children, ...pressable }: BannerProps) {
  return (
    <PressableWithOnPressedStyle {...pressable} onPressedColor={Colors.deepOcean} style={styles.banner}>
      <TransportTypeIcons.Ferry fill={Colors.white} style={iconSizeStyles.extraLarge} />
      <View style={flexStyles.flex1}>
        <Text variant="paragraphBold" color={Colors.white}>
          {title}
        </Text>
        {description ? (
          <Text variant="label" color={Colors.white}>
            {description}
          </Text>
        ) : null}
      </View>
      {children}
    </PressableWithOnPressedStyle>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: styleConsts.spacing12,
    padding: styleConsts.spacing12,
    borderRadius: styleConsts.borderRadius8,
    backgroundColor: Colors.brandBlue,
  },
});
