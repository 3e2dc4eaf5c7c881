/*
 * Walks the traveller through the onboarding steps in a modal. The parent holds the status, and
 * goTo is the one place here that changes it, for the step buttons as well as for closing. The
 * texts and the possible next steps come from wizardSteps, so the order of the wizard is not
 * decided here. A local copy of the last real step keeps the content drawable when the status is
 * 'sleeping', which has no content of its own.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Colors } from '@/design-system/colors/Colors';
import { BoxCenteredIcon } from '@/design-system/icons/BoxCenteredIcon';
import { Icons } from '@/design-system/icons/Icons';
import { Markdown } from '@/design-system/markdown/Markdown';
import { Modal } from '@/design-system/modals/Modal';
import { TrevvoBackground } from '@/design-system/pictures/TrevvoBackground';
import { Pressable } from '@/design-system/pressable/Pressable';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { StepFocus } from '@/platform/keyboard-focus/StepFocus';
import { type OnboardingWizardStatus, type WizardStepName, wizardSteps } from './wizardSteps';

interface Props {
  status: OnboardingWizardStatus;
  setStatus: (status: OnboardingWizardStatus) => void;
  /**
   * Called on arrival at the 'finished' step, before its button is pressed, so closing the modal
   * there undoes nothing.
   */
  onFinished: () => void;
}

export function OnboardingWizardModal({ status, setStatus, onFinished }: Props) {
  const scrollView = useRef<ScrollView>(null);
  // The last step stays in view while the modal fades.
  const [step, setStep] = useState<WizardStepName>('welcome');
  // Setting state during render makes React render again at once, before the children are drawn
  // with the old step. The comparison with step ends that loop. Going from 'signin.fail' to
  // 'sleeping' leaves step at 'signin.fail', and reopening with 'welcome' replaces it.
  if (status !== 'sleeping' && status !== step) setStep(status);
  const { text, buttons } = wizardSteps()[step];

  function goTo(next: OnboardingWizardStatus) {
    // A step can lead to itself: failing again on 'signin.fail' asks for 'signin.fail' and changes
    // nothing. This also keeps onFinished from running twice for one arrival.
    if (next === status) return;
    if (next === 'finished') onFinished();
    setStatus(next);
    // The steps share one scroll view, so without this a new step would open at the old scroll
    // position.
    scrollView.current?.scrollTo({ y: 0, animated: true });
  }

  return (
    <Modal
      isVisible={status !== 'sleeping'}
      onBackdropPress={() => goTo('sleeping')}
      accessibilityLabel="Trevvo"
      style={styles.frame}
      testID="wizard-modal"
    >
      <ScrollView ref={scrollView} bounces={false} style={styles.sheet}>
        <TrevvoBackground style={styles.picture} />
        <CloseButton onPress={() => goTo('sleeping')} />
        <View style={styles.panel} testID={`wizard.${step}`}>
          <StepFocus step={step}>
            <Markdown>{text}</Markdown>
          </StepFocus>
          {buttons.map(({ label, next }, index) => (
            <TextButton key={index} variant="primary" text={label} onPress={() => goTo(next)} />
          ))}
        </View>
      </ScrollView>
    </Modal>
  );
}

function CloseButton({ onPress }: { onPress: () => void }) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityLabel={i18n.general.close}
      hitSlop={spacing8}
      style={styles.close}
      testID="close-button"
    >
      <BoxCenteredIcon icon={Icons.cross} fill={Colors.squidInk} iconScale={0.4} style={iconSizeStyles.extraLarge} />
    </Pressable>
  );
}

/**
 * Unpacked at module level, ahead of the styles that need them at once. The components above read
 * them later, while rendering.
 */
const { spacing8, spacing16, borderRadius8, borderRadius16 } = styleConsts;

const styles = StyleSheet.create({
  frame: { marginHorizontal: 0 },
  sheet: { flexGrow: 0, borderRadius: borderRadius16, backgroundColor: Colors.white },
  picture: { width: '100%', height: 200 },
  close: {
    position: 'absolute',
    top: spacing16,
    right: spacing16,
    borderWidth: 1,
    borderColor: Colors.squidInk,
    borderRadius: borderRadius8,
    backgroundColor: Colors.white,
  },
  panel: { gap: spacing8, padding: spacing16 },
});
