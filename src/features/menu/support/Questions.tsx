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
import type { FaqCategory, FaqQuestion } from '../public/support/FAQService';

interface Props {
  category: FaqCategory;
  title: string;
  hasFailed: boolean;
}

export function Questions({ category, title, hasFailed }: Props) {
  const { menu } = useAppNavigator();
  const { selectors } = useService(customerSupportStore);
  const questions = useAppSelector((state) => selectors.faq(state, category));

  const open = (question: FaqQuestion) => {
    if (question.isDirectLink) openOrTell(question.buttonUrl || i18n.screens.customerSupport.website.VELUNO);
    else menu.navigateToFaq(question);
  };

  if (hasFailed && questions.length === 0) return null;
  return (
    <View>
      <MenuPageHeading text={title} />
      {questions.length === 0 && <Spinner style={menuStyles.customerSupportSpinner} />}
      {questions.map((question) => (
        <MenuButton key={question.title} label={question.title} onPress={() => open(question)} />
      ))}
    </View>
  );
}
