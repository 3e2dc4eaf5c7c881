/*
 * Lays out the customer support page, from the self-service questions down to the legal ones and
 * the app's own details. `useFreshHelp` gives one failure flag and one retry for the whole page.
 * The flag goes to the question and contact sections, so that they can adapt to the failure card
 * at the top.
 */
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/design-system/cards/LoadFailure';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v1/i18n';
import { About } from '../about/About';
import { ContactMethods } from './ContactMethods';
import { Feedback } from './Feedback';
import { Questions } from './Questions';
import { useFreshHelp } from './useFreshHelp';
import { ViewAllQuestionsButton } from './ViewAllQuestionsButton';

export function CustomerSupportScreen() {
  const { isMissing, retry } = useFreshHelp();
  const { sections } = i18n.screens.customerSupport;

  // `Feedback` gets no flag, as its store row needs nothing from the CMS. The FAQ list and its
  // button share a `View`, which keeps the page's `gap` from coming between them.
  return (
    <ScrollViewScreen contentContainerStyle={styles.page}>
      {isMissing && (
        <View style={styles.failure}>
          <LoadFailure onRetry={retry} />
        </View>
      )}
      <Questions category="self-service" title={sections.selfService} hasFailed={isMissing} />
      <View>
        <Questions category="faq" title={sections.faq} hasFailed={isMissing} />
        <ViewAllQuestionsButton />
      </View>
      <Feedback />
      <ContactMethods hasFailed={isMissing} />
      <Questions category="legal" title={sections.legal} hasFailed={isMissing} />
      <About />
    </ScrollViewScreen>
  );
}

const styles = StyleSheet.create({
  page: {
    gap: styleConsts.spacing12,
    paddingTop: styleConsts.spacing12,
    paddingBottom: styleConsts.screenBottomPadding,
  },
  failure: { paddingHorizontal: styleConsts.spacing16 },
});
