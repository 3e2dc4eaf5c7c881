/*
 * Shows the state of the Trevvo prerequisites as a spinner, one error card, or a card for each
 * warning. The three exclude one another.
 */
import { StyleSheet, View } from 'react-native';
import { WarningCard } from '@/design-system/cards/WarningCard';
import { SpinnerWithText } from '@/design-system/spinner/SpinnerWithText';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { usePrerequisites, warningsOf } from '../public/trevvo/usePrerequisites';

export function TrevvoWarnings() {
  const prerequisites = usePrerequisites();
  const texts = i18n.voveVuda.widget;

  // A running check comes before all else, so neither an earlier error nor older warnings show
  // next to the spinner.
  if (prerequisites.isRefreshingPrerequisites) {
    return (
      <View style={styles.checking} testID="refresh-prerequisites-spinner">
        <SpinnerWithText>{texts.isRefreshingPrerequisites}</SpinnerWithText>
      </View>
    );
  }
  if (prerequisites.hasErrorRefreshingPrerequisites) {
    return <WarningCard text={texts.settingsCheckError} testID="warning-card-prerequisites-error" />;
  }
  // Without warnings this is an empty array, which draws nothing. The names serve as keys and must
  // differ.
  return warningsOf(prerequisites).map(({ name, text }) => (
    <WarningCard key={name} text={text} testID={`warning-card-${name}`} />
  ));
}

const styles = StyleSheet.create({
  checking: { paddingVertical: styleConsts.spacing8 },
});
