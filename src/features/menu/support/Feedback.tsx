/*
 * Offers two ways to give feedback: the app's page in the store, and a WhatsApp message written in
 * a modal. The store row is always there, while the second depends on a contact in
 * `customerSupportStore`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { configuration } from '@/app/configuration/configuration';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Icons } from '@/design-system/icons/Icons';
import { MenuPageHeading } from '@/design-system/menu/MenuPageHeading';
import { i18n } from '@/localisation/v1/i18n';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';
import { openOrTell } from '../public/openOrTell';
import { customerSupportStore } from '../public/support/customerSupportStore';
import { ExternalMenuButton } from './ExternalMenuButton';
import { WhatsAppModal } from './WhatsAppModal';

export function Feedback() {
  // Undefined as long as the stored contacts hold none named "whatsapp". The row and its modal
  // appear by themselves once one comes in.
  const whatsApp = useAppSelector(useService(customerSupportStore).selectors.whatsAppContactMethod);
  // Kept here because the row opens the modal and the modal closes itself through `onClose`.
  const [isModalOpen, setIsModalOpen] = useState(false);
  const { sections, feedback } = i18n.screens.customerSupport;
  // Every system other than iOS gets the Play Store, the web included.
  const store =
    operatingSystem() === 'ios'
      ? { label: feedback.stores.appStore, url: configuration.APP_STORE_URL }
      : { label: feedback.stores.playStore, url: configuration.PLAY_STORE_URL };

  return (
    <View>
      <MenuPageHeading text={sections.feedback} />
      <ExternalMenuButton
        testID="openAppStore"
        iconLeft={Icons.star}
        label={store.label}
        onPress={() => openOrTell(store.url)}
      />
      {whatsApp && (
        <>
          <ExternalMenuButton
            testID="app-feedback"
            iconLeft={Icons.whatsApp}
            label={feedback.whatsApp.menuTitle}
            onPress={() => setIsModalOpen(true)}
          />
          <WhatsAppModal url={whatsApp.openUrl} isVisible={isModalOpen} onClose={() => setIsModalOpen(false)} />
        </>
      )}
    </View>
  );
}
