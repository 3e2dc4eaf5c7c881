/*
 * Lists the languages as rows, with a tick at the one in use. A press goes to useChangeLanguage,
 * which stores the choice and restarts the app after a message, so the tick doesn't have to move
 * while this page is open.
 */
import { Icons } from '@/design-system/icons/Icons';
import { MenuButtonGroup } from '@/design-system/menu/MenuButtonGroup';
import { MenuPage } from '@/design-system/menu/MenuPage';
import type { Language } from '@/localisation/textPair';
import { i18n } from '@/localisation/v2/i18n';
import { MenuTickButton } from './MenuTickButton';
import { useChangeLanguage } from './useChangeLanguage';

/**
 * Also the order of the rows. Another language would need its own icon below, where everything but
 * 'nl' gets the English one.
 */
const languages: Language[] = ['nl', 'en'];

export function LanguageScreen() {
  const changeLanguage = useChangeLanguage();
  const texts = i18n.menu.settings.languages;
  return (
    <MenuPage heading={texts.title.text}>
      <MenuButtonGroup>
        {languages.map((language) => (
          <MenuTickButton
            key={language}
            testID={`language-selector-${language}`}
            label={texts.language[language]}
            iconLeft={language === 'nl' ? Icons.languageNl : Icons.languageEn}
            isTicked={language === i18n.getLanguage()}
            onPress={() => changeLanguage(language)}
          />
        ))}
      </MenuButtonGroup>
    </MenuPage>
  );
}
