import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { i18n } from '@/localisation/v2/i18n';
import { headerBack } from '@/platform/header-back/headerBack';
import { Colors } from '../colors/Colors';
import { Icons } from '../icons/Icons';
import { Fonts } from '../typography/Fonts';
import type { TextProps } from '../typography/Text';

/** The screen options of every stack. */
export const defaultNavigationHeaderOptions: NativeStackNavigationOptions = {
  headerShown: true,
  headerStyle: { backgroundColor: Colors.brandBlue },
  headerTintColor: Colors.white,
  headerTitleAlign: 'center',
  headerTitleStyle: { fontFamily: Fonts.bold, fontSize: 18, fontWeight: 'normal' },
  headerShadowVisible: false,
  headerBackButtonDisplayMode: 'minimal',
  ...headerBack(
    () => i18n.navigation.back,
    () => <Icons.arrowLeft fill={Colors.white} style={{ margin: 3 }} />,
  ),
};

/** For screens that draw their own header title. */
export const defaultNavigationHeaderTitleTextProps = {
  variant: 'heading5',
  align: 'center',
  numberOfLines: 1,
  // The header itself doesn't grow.
  maxFontSizeMultiplier: 1.2,
  color: Colors.white,
} satisfies TextProps;
