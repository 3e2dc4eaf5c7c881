/*
 * Asks for the reference code and the amount of a payment, and looks up the trips that belong to
 * it. The two fields report a value only when it is valid, and `undefined` otherwise, which keeps
 * the button disabled. Pressing it runs the mutation, and its answer goes to the wizard through
 * `complete`. A wrong field or a failed lookup shows as one message under the amount.
 */
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toEuro } from '@/app/formatting/money';
import { useService } from '@/app/registry/useService';
import { TextLink } from '@/design-system/buttons/TextLink';
import { Colors } from '@/design-system/colors/Colors';
import { FormError } from '@/design-system/form/FormError';
import { Icons } from '@/design-system/icons/Icons';
import { Markdown } from '@/design-system/markdown/Markdown';
import { markdownStyles } from '@/design-system/markdown/markdownStyles';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import { EmvRefusal, getEmvErrorMessage } from '../public/back-office/EmvError';
import { EmvService } from '../public/back-office/EmvService';
import type { TransactionTravelDetails } from '../public/trips/Trip';
import { FormField, FormHeader, FormPage, formStyles } from '../sheet/form';
import { CurrencyInputField } from './CurrencyInputField';
import { SrfIdInputField } from './SrfIdInputField';

interface Props {
  goFindCode(): void;
  /**
   * Gets the whole answer, also when it holds no trips.
   */
  complete(details: TransactionTravelDetails): void;
}

export function EMVOnboardingStep04EnterCode({ goFindCode, complete }: Props) {
  const service = useService(EmvService);
  // `undefined` until the field holds a complete code; `amount` works the same way for a valid
  // amount.
  const [code, setCode] = useState<string>();
  const [amount, setAmount] = useState<number>();
  // Apart from the values, since an empty form can't be sent but isn't marked wrong before the
  // traveller leaves a field. The updates below start from the latest state, as leaving one field
  // and entering the other can come right after each other, and neither may wipe out the other's
  // mark.
  const [isInvalid, setIsInvalid] = useState({ code: false, amount: false });
  const lookup = useMutation({
    // The button is disabled while either value is `undefined`, and that is what allows the `!`
    // here. Another way to start the lookup would need the same check.
    mutationFn: () => service.getTravelDetailsForTransaction(code!, amount!),
  });
  const { enterCodeScreen: texts, button } = i18n.components.emvOnboarding;
  // The placeholder of the amount is a text that is parsed before `toEuro` formats it, so a
  // translation has to begin with the digits.
  const { textfield } = texts;
  // A wrong field goes before a failed lookup. The error of the lookup stays until the next one
  // starts, so it shows again once both fields are without a mark.
  const fault = isInvalid.code || isInvalid.amount ? textfield.warning : lookup.error && describeFailure(lookup.error);

  return (
    <FormPage
      button={{
        text: button.findJourney,
        // Given here, `onSuccess` doesn't run once the traveller has left this step.
        onPress: () => lookup.mutate(undefined, { onSuccess: (details) => complete(details) }),
        disabled: code === undefined || amount === undefined,
        isLoading: lookup.isPending,
      }}
    >
      <FormHeader title={texts.title}>{texts.explanation.trim()}</FormHeader>
      <View style={styles.findCode}>
        <TextLink text={texts.findCode} color={Colors.brandBlue} onPress={goFindCode} />
      </View>
      <View style={formStyles.panel}>
        <FormField label={textfield.code.title}>
          <SrfIdInputField
            onChange={setCode}
            isInvalid={isInvalid.code}
            onInvalid={(isWrong) => setIsInvalid((fields) => ({ ...fields, code: isWrong }))}
          />
          <Text variant="caption">{textfield.code.tooltip}</Text>
        </FormField>
        <FormField label={textfield.amount.title}>
          <CurrencyInputField
            label={textfield.amount.title}
            placeholder={toEuro(Number.parseInt(textfield.currency.placeholder, 10))}
            validate={(euros) => euros > 0}
            onChange={setAmount}
            isInvalid={isInvalid.amount}
            onInvalid={(isWrong) => setIsInvalid((fields) => ({ ...fields, amount: isWrong }))}
          />
          {fault && <FormError>{fault}</FormError>}
        </FormField>
        <NewsInvitation />
      </View>
      <View style={styles.terms}>
        <Markdown markdownStyle={smallMarkdown}>{texts.termsAndConditions.content}</Markdown>
      </View>
    </FormPage>
  );
}

/**
 * Only an `EmvRefusal` has a message of its own; anything else, such as a lost connection, gets
 * the general one.
 */
function describeFailure(error: Error): string {
  return error instanceof EmvRefusal ? getEmvErrorMessage(error) : i18n.generic.error;
}

/**
 * The icon stands beside the markdown and isn't part of the link, so a press on it opens nothing.
 */
function NewsInvitation() {
  const { title, text, link } = i18n.components.emvOnboarding.enterCodeScreen.emvUpdates;
  return (
    <FormField label={title}>
      <Text variant="label">{text}</Text>
      <View style={[flexStyles.row, flexStyles.alignCenter, flexStyles.gap4]}>
        <Markdown markdownStyle={smallMarkdown}>{link}</Markdown>
        <Icons.externalLink fill={Colors.brandBlue} style={iconSizeStyles.small} />
      </View>
    </FormField>
  );
}

/**
 * The later spread wins, so the paragraph margins are gone whatever the label style says of them.
 */
const smallMarkdown = { ...markdownStyles.bodyLabel, ...markdownStyles.withoutParagraphMargins };

/**
 * The negative margin pulls the link up towards the explanation in the header.
 */
const styles = StyleSheet.create({
  findCode: {
    alignItems: 'flex-start',
    marginTop: -styleConsts.spacing12,
    padding: styleConsts.spacing16,
    paddingTop: 0,
  },
  terms: { padding: styleConsts.spacing16, paddingBottom: 0 },
});
