/*
 * Shows the contact section of the support page, with a row for each contact method in the store
 * that opens its address when pressed. It fetches nothing itself: the parent starts the loading
 * and tells through `hasFailed` how that went.
 */
import { View } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { MenuPageHeading } from '@/design-system/menu/MenuPageHeading';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { Spinner } from '@/design-system/spinner/Spinner';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import { openOrTell } from '../public/openOrTell';
import type { ContactMethod } from '../public/support/ContactService';
import { customerSupportStore } from '../public/support/customerSupportStore';
import { ExternalMenuButton } from './ExternalMenuButton';

/**
 * The keys must equal the `icon` values of the CMS, in lower case. For another value `get` gives
 * `undefined`, and spreading that adds no props, so the row just lacks these picture settings.
 */
const pictures = new Map([
  ['whatsapp', { iconLeft: Icons.whatsAppColored, iconLeftFill: '#25D366' }],
  ['facebook', { iconLeft: Icons.facebook, iconLeftFill: '#4267B2' }],
  ['phone', { iconLeft: Icons.phone, iconLeftFill: Colors.squidInk }],
]);

export function ContactMethods({ hasFailed }: { hasFailed: boolean }) {
  const methods = useAppSelector(useService(customerSupportStore).selectors.contactMethods);
  const { sections } = i18n.screens.customerSupport;
  // Stored methods stay visible even when a refresh has failed. With none stored, a failure hides
  // the section, where it would otherwise show a spinner with nothing to wait for.
  if (hasFailed && methods.length === 0) return null;
  // The name serves as the key of a row, so it must be unique among the methods.
  return (
    <View>
      <MenuPageHeading text={sections.contactVeluno} style={menuStyles.pageHeadingWithDescription} />
      <Text style={menuStyles.description}>{sections.contactVelunoSubtitle}</Text>
      {methods.length === 0 && <Spinner style={menuStyles.customerSupportSpinner} />}
      {methods.map((method) => (
        <ContactRow key={method.name} method={method} />
      ))}
    </View>
  );
}

function ContactRow({ method: { name, subtitle, icon, openUrl } }: { method: ContactMethod }) {
  return (
    <ExternalMenuButton
      testID="contact-item"
      {...pictures.get(icon)}
      label={
        <View style={menuStyles.shrinkIfNeeded}>
          <Text variant="paragraphBold">{name}</Text>
          <Text variant="label">{subtitle}</Text>
        </View>
      }
      onPress={() => openOrTell(openUrl)}
    />
  );
}
