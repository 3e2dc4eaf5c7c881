/*
 * Shows the customer's personal data in sections and lets the name and address be edited in place.
 * The state lives in usePersonalInformation: its data goes to the fields, its toggle to a button
 * in the navigation header and its hasUnsavedText to the question asked on leaving. The fields all
 * change one shared record, which is saved when edit mode ends. The e-mail address and the IBAN
 * are shown without a way to edit them.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { QueryView } from '@/design-system/query-view/QueryView';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import { formatCardNumber } from '../public/chip-card/cardNumber';
import type { MijnVelunoUser } from '../public/records/user';
import { accountStyles } from '../views/accountStyles';
import { Fact } from '../views/Fact';
import { addressFields, nameFields, type PersonField, personFields } from '../views/personFields';
import { Section } from '../views/Section';
import { TextAction } from '../views/TextAction';
import { useFieldOrder } from '../views/useFieldOrder';
import { DeleteAccountComponent } from './DeleteAccountComponent';
import { OptInsComponent } from './OptInsComponent';
import { PersonalDataField } from './PersonalDataField';
import { usePersonalInformation } from './usePersonalInformation';
import { useQuestionBeforeLeaving } from './useQuestionBeforeLeaving';

export function MijnVelunoPersonalInformationScreen() {
  const { query, isEditMode, hasUnsavedText, toggleEditMode, onChange } = usePersonalInformation();
  // One order is made for all fields, although they are drawn in two sections.
  const inOrder = useFieldOrder(personFields);
  // Without a record there is nothing to edit or save, so the button waits for the data.
  useEditButton(query.data !== undefined, isEditMode, toggleEditMode);
  useQuestionBeforeLeaving(hasUnsavedText);

  const texts = i18n.screens.mijnVeluno;
  // Takes the record first and the field second, so that drawField(personalData) can be handed
  // straight to map. Only the house number addition gets a dash when it is empty.
  const drawField = (personalData: MijnVelunoUser) => (name: PersonField) => (
    <PersonalDataField
      key={name}
      field={name}
      personalData={personalData}
      isEditMode={isEditMode}
      defaultDisplayValue={name === 'houseNumberAddition' ? '-' : undefined}
      onChange={onChange}
      inOrder={inOrder(name)}
    />
  );

  // Opt-ins and deletion sit inside the query's function, so they need the personal data to be
  // there, although neither uses it. The IBAN section disappears when there is no number.
  return (
    <ScrollViewScreen contentContainerStyle={accountStyles.page} testID="MijnVelunoPersonalInformationScreen">
      <QueryView query={query}>
        {(personalData) => (
          <>
            <Section heading={texts.credentials}>
              <Fact label={texts.fields.email.title} value={personalData.email} />
            </Section>
            <Section heading={texts.personalData}>{nameFields.map(drawField(personalData))}</Section>
            <Section heading={texts.addressDetails}>{addressFields.map(drawField(personalData))}</Section>
            {personalData.iban ? (
              <Section heading={texts.iban}>
                <Text variant="paragraphBold">{formatCardNumber(personalData.iban)}</Text>
              </Section>
            ) : null}
            <Section heading={texts.optIn}>
              <OptInsComponent />
            </Section>
            <Section heading={texts.deleteAccount.title}>
              <DeleteAccountComponent />
            </Section>
          </>
        )}
      </QueryView>
    </ScrollViewScreen>
  );
}

function useEditButton(canEdit: boolean, isEditMode: boolean, onPress: () => void): void {
  const navigation = useNavigation();
  const { edit, done } = i18n.screens.mijnVeluno.personal.information;
  const text = isEditMode ? done : edit;

  // A layout effect changes the header before the screen is painted, so the label doesn't lag
  // behind the mode. onPress has to be a dependency: toggleEditMode closes over the current draft,
  // and a header that kept an older one would save older text.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () =>
        canEdit && (
          <TextAction
            text={text}
            color={Colors.white}
            maxFontSizeMultiplier={1.3}
            hitSlop={20}
            onPress={onPress}
            style={styles.edit}
            testID="edit-button"
          />
        ),
    });
  }, [navigation, canEdit, text, onPress]);
}

const styles = StyleSheet.create({
  edit: { paddingHorizontal: styleConsts.spacing12 },
});
