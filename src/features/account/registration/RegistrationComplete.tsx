/*
 * Tells a newly registered customer which address the account was made for, and leads on to the
 * mijnVeluno screen, which screens.ts maps to the login while nobody is logged in.
 */
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { accountStyles } from '../views/accountStyles';

export function RegistrationComplete({ email }: { email: string | undefined }) {
  const navigator = useAppNavigator();
  // The sentence comes in two parts so that the address can stand between them in bold. Where
  // email is undefined, that line is simply blank and both parts still show.
  const { title, part1, part2 } = i18n.mijnVeluno.register.registerCompleteText;

  return (
    <ScrollViewScreen contentContainerStyle={accountStyles.page} testID="MijnVelunoRegisterScreen">
      <Card style={accountStyles.card}>
        <Text variant="heading4" accessibilityRole="header">
          {title}
        </Text>
        <Text>{part1}</Text>
        <Text variant="paragraphBold">{email}</Text>
        <Text>{part2}</Text>
        <TextButton
          variant="secondary"
          text={i18n.mijnVeluno.login.login.text}
          onPress={() => navigator.menu.mijnVeluno.navigateTo()}
        />
      </Card>
    </ScrollViewScreen>
  );
}
