/*
 * Turns the stored profile into four questions, and the answers into changes of the store, from
 * where they come back through the profile hook. The width alone has a draft, kept by
 * useNeededWidth until it is stored. The step height, the ramp and the map button therefore store
 * that draft before they do their own work. Choosing a mobility aid does not, as it replaces the
 * whole profile, width included.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Icons } from '@/design-system/icons/Icons';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import {
  defaultAccessibilityProfiles,
  type MobilityAid,
  maxStepHeightLabel,
  maxStepHeights,
  mobilityAids,
} from '../../public/stopwise/profile/AccessibilityProfile';
import { useAccessibilityProfile } from '../../public/stopwise/profile/stopwiseSettings';
import { type ProfileSetting, stopwiseStore } from '../../public/stopwise/profile/stopwiseStore';
import { NeededWidthField } from './NeededWidthField';
import { Choices, Question } from './Question';
import { useNeededWidth } from './useNeededWidth';

/** The questions that make up the traveller's profile. */
export function SettingsView() {
  const { setProfile, setProfileSetting } = useService(stopwiseStore).actions;
  const profile = useAccessibilityProfile();
  // Held here rather than in the field, because the buttons need its store function as well.
  const neededWidth = useNeededWidth(profile);
  const dispatch = useAppDispatch();
  const navigator = useAppNavigator();
  const texts = i18n.screens.stopwiseSettings;

  const aids = mobilityAids.map((aid) => ({ name: aid, text: i18n.mobilityAid[aid], value: aid }));
  const stepHeights = maxStepHeights.map((height) => {
    const name = maxStepHeightLabel(height);
    // A height of 5 is named cm5, which picks its text here and its button's test ID in Choices.
    // The cast lets Choices work with number | null as the type of the value.
    return { name, text: texts.stepHeights[name], value: height as number | null };
  });
  const yesOrNo = [
    { name: 'yes', text: texts.useRampYes, value: true },
    { name: 'no', text: texts.useRampNo, value: false },
  ];

  // On a phone the width's field keeps the focus when a button is pressed.
  function choose(setting: ProfileSetting) {
    // Has to come first: the other setting changes the profile, and a draft typed over the former
    // profile then no longer counts. With 95 typed over 40, choosing another height stores 95 and
    // then the height. A typed 151 is not stored, and the field goes back to 40.
    neededWidth.store();
    dispatch(setProfileSetting(setting));
  }

  function openMap() {
    // Done before navigating, so that the new width is in the store by the time the map is shown.
    neededWidth.store();
    // Takes the menu back to its first page too, so that it doesn't reopen on these settings.
    navigator.menu.popToTop();
    navigator.map.navigateTo();
  }

  return (
    <View style={styles.questions} testID="accessibility-options">
      <Text>{texts.description}</Text>
      <Question title={texts.mobilityAidTitle} explanation={describeDefaults(profile.mobilityAid)}>
        <Choices
          choices={aids}
          chosen={profile.mobilityAid}
          onChoose={(aid) => dispatch(setProfile(defaultAccessibilityProfiles[aid]))}
        />
      </Question>
      <Question title={texts.neededWithTitle} explanation={texts.neededWidthExplanation}>
        <NeededWidthField {...neededWidth} />
      </Question>
      <Question title={texts.stepHeightTitle}>
        <Choices
          choices={stepHeights}
          chosen={profile.maxStepHeight}
          onChoose={(value) => choose({ setting: 'maxStepHeight', value })}
        />
      </Question>
      <Question title={texts.useRampTitle}>
        <Choices
          choices={yesOrNo}
          chosen={profile.useRamp}
          onChoose={(value) => choose({ setting: 'useRamp', value })}
        />
      </Question>
      <TextButton variant="primary" iconLeft={Icons.map} text={texts.mapButton} onPress={openMap} testID="map-button" />
    </View>
  );
}

/**
 * The aid's text continues the sentence, hence the lower case; while no aid is chosen the sentence
 * ends without it.
 */
function describeDefaults(aid: MobilityAid | undefined): string {
  const { mobilityAidDescription, mobilityAidText } = i18n.screens.stopwiseSettings;
  return aid ? `${mobilityAidDescription} ${mobilityAidText[aid].toLowerCase()}.` : `${mobilityAidDescription}.`;
}

const styles = StyleSheet.create({
  questions: { gap: styleConsts.spacing24 },
});
