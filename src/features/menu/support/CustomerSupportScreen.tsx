import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v1/i18n';
import { About } from '../about/About';
import { customerSupportStore } from '../public/support/customerSupportStore';
import { ContactMethods } from './ContactMethods';
import { Feedback } from './Feedback';
import { Questions } from './Questions';
import { ViewAllQuestionsButton } from './ViewAllQuestionsButton';

export function CustomerSupportScreen() {
  const dispatch = useAppDispatch();
  const { refreshContactMethods, refreshFAQ } = useService(customerSupportStore).actions;
  const { sections } = i18n.screens.customerSupport;

  useEffect(() => {
    dispatch(refreshContactMethods());
    dispatch(refreshFAQ());
  }, [dispatch, refreshContactMethods, refreshFAQ]);

  return (
    <ScrollViewScreen contentContainerStyle={styles.page}>
      <Questions category="self-service" title={sections.selfService} />
      <View>
        <Questions category="faq" title={sections.faq} />
        <ViewAllQuestionsButton />
      </View>
      <Feedback />
      <ContactMethods />
      <Questions category="legal" title={sections.legal} />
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
});
