/*
 * Lays out the login page as one scrolling column: a heading, the login card, a list of checked
 * points and a button to registration. It keeps no state. Logging in is left to LoginCard, and the
 * screen supplies only the two ways out: a forgotten password opens a prompt for a page of the
 * account site, while registering navigates inside the app.
 */
import { View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import { Icons } from '@/design-system/icons/Icons';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { MijnVelunoPage } from '../public/site/accountSite';
import { openMijnVelunoPrompt } from '../public/site/openMijnVelunoPrompt';
import { accountStyles } from '../views/accountStyles';
import { LoginCard } from './LoginCard';

export function MijnVelunoLoginScreen() {
  const navigator = useAppNavigator();

  return (
    <ScrollViewScreen contentContainerStyle={accountStyles.page}>
      <TopText />
      <LoginCard onForgotPassword={() => openMijnVelunoPrompt(MijnVelunoPage.FORGOT_PASSWORD, 'v2')} />
      <BottomText />
      <TextButton
        variant="outline"
        text={i18n.mijnVeluno.login.register.text}
        onPress={() => navigator.menu.mijnVeluno.navigateToRegister()}
      />
    </ScrollViewScreen>
  );
}

function TopText() {
  const { title, subTitle } = i18n.mijnVeluno.login;
  return (
    <View style={flexStyles.gap4}>
      <Text variant="heading3" accessibilityRole="header">
        {title.text}
      </Text>
      <Text variant="paragraphBold">{subTitle.text}</Text>
    </View>
  );
}

/**
 * The localisation holds the entries as an object, so Object.values makes the list in the order of
 * its keys. An entry added there becomes a row here without a change to this code.
 */
function BottomText() {
  const { text, entries } = i18n.mijnVeluno.login.new;
  return (
    <View style={flexStyles.gap8}>
      <Text variant="heading5" accessibilityRole="header">
        {text}
      </Text>
      <CheckList entries={Object.values(entries).map((entry) => entry.text)} />
    </View>
  );
}

/**
 * The text doubles as the React key, so the entries have to differ from each other. The rows come
 * back as a bare array, which makes them direct children of the caller's View.
 */
function CheckList({ entries }: { entries: string[] }) {
  return entries.map((entry) => (
    <View key={entry} style={[flexStyles.row, flexStyles.gap8]}>
      <BoxCenteredIcon icon={Icons.checkmark} fill={Colors.accessGreen} style={iconSizeStyles.large} />
      <Text variant="paragraphBold" style={flexStyles.shrink1}>
        {entry}
      </Text>
    </View>
  ));
}
