/*
 * Lists the stored questions of one support category under a heading. The questions come from the
 * customer support store through a selector, so a refresh run elsewhere shows up here by itself. A
 * direct link opens outside the menu's own screens through openOrTell, while any other question
 * goes to the FAQ screen as a whole object.
 */
import { View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { MenuPageHeading } from '@/design-system/menu/MenuPageHeading';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { Spinner } from '@/design-system/spinner/Spinner';
import { i18n } from '@/localisation/v1/i18n';
import { openOrTell } from '../public/openOrTell';
import { customerSupportStore } from '../public/support/customerSupportStore';
import type { FaqCategory } from '../public/support/FAQService';
import { ExternalMenuButton } from './ExternalMenuButton';

interface Props {
  category: FaqCategory;
  title: string;
  hasFailed: boolean;
}

export function Questions({ category, title, hasFailed }: Props) {
  const { menu } = useAppNavigator();
  const { selectors } = useService(customerSupportStore);
  const questions = useAppSelector((state) => selectors.faq(state, category));

  // An empty list has two meanings. After a failure the whole section goes, heading included;
  // without one the heading stays above a spinner. A failure with three stored questions still
  // lists those three.
  if (hasFailed && questions.length === 0) return null;
  return (
    <View>
      <MenuPageHeading text={title} />
      {questions.length === 0 && <Spinner style={menuStyles.customerSupportSpinner} />}
      {questions.map((question) =>
        question.isDirectLink ? (
          <ExternalMenuButton
            key={question.title}
            label={question.title}
            onPress={() => openOrTell(question.buttonUrl || i18n.screens.customerSupport.website.VELUNO)}
          />
        ) : (
          <MenuButton key={question.title} label={question.title} onPress={() => menu.navigateToFaq(question)} />
        ),
      )}
    </View>
  );
}
