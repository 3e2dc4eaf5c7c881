import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/design-system/colors/Colors';
import { LoadingScreen } from '@/design-system/screens/LoadingScreen';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import { formatCardNumber } from '../public/chip-card/cardNumber';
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

export function MijnVelunoPersonalInformationScreen() {
  const { personalData, isEditMode, toggleEditMode, onChange } = usePersonalInformation();
  const inOrder = useFieldOrder(personFields);
  useEditButton(isEditMode, toggleEditMode);
  if (!personalData) return <LoadingScreen />;

  const texts = i18n.screens.mijnVeluno;
  const field = (name: PersonField) => (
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

  return (
    <ScrollViewScreen contentContainerStyle={accountStyles.page} testID="MijnVelunoPersonalInformationScreen">
      <Section heading={texts.credentials}>
        <Fact label={texts.fields.email.title} value={personalData.email} />
      </Section>
      <Section heading={texts.personalData}>{nameFields.map(field)}</Section>
      <Section heading={texts.addressDetails}>{addressFields.map(field)}</Section>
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
    </ScrollViewScreen>
  );
}

function useEditButton(isEditMode: boolean, onPress: () => void): void {
  const navigation = useNavigation();
  const { edit, done } = i18n.screens.mijnVeluno.personal.information;
  const text = isEditMode ? done : edit;

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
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
  }, [navigation, text, onPress]);
}

const styles = StyleSheet.create({
  edit: { paddingHorizontal: styleConsts.spacing12 },
});
