import { DateTime } from 'luxon';
import { useState } from 'react';
import { View } from 'react-native';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { MenuPageHeading } from '@/design-system/menu/MenuPageHeading';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { Text } from '@/design-system/typography/Text';
import { formatString } from '@/localisation/v1/formatString';
import { i18n } from '@/localisation/v1/i18n';
import { appVersion } from '@/platform/device/device';
import { AboutModal } from './AboutModal';
import { AboutOstra } from './AboutOstra';
import { AboutVarendal } from './AboutVarendal';

export function About() {
  // Undefined means closed. The names double as keys of the about texts, which is how the modal
  // gets its title. A further name would need a text there and a branch of its own below, as every
  // name but the first draws the second page.
  const [maker, setMaker] = useState<'ostra' | 'varendal'>();
  const { sections, about } = i18n.screens.customerSupport;
  return (
    <View>
      <MenuPageHeading text={sections.about} style={menuStyles.pageHeadingWithDescription} />
      <View style={menuStyles.description}>
        <Text>{formatString(about.copyright, { year: DateTime.now().year })}</Text>
        <Text>{`${about.version.app} ${appVersion()}`}</Text>
      </View>
      <MenuButton label={about.ostra} onPress={() => setMaker('ostra')} />
      <MenuButton label={about.varendal} onPress={() => setMaker('varendal')} />
      {maker && (
        <AboutModal title={about[maker]} onCancel={() => setMaker(undefined)}>
          {maker === 'ostra' ? <AboutOstra /> : <AboutVarendal />}
        </AboutModal>
      )}
    </View>
  );
}
