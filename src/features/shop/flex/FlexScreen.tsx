/*
 * Shows the advantages of a flex subscription and the list of those on sale, and leads the
 * traveller to a web shop. Two pieces of state decide what lies over the page: a pressed
 * subscription brings up the shop selector, and an address brings up the web view. The selector's
 * answer goes to order, which clears the first and then either sets the second or leaves the app
 * for the other shop.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { configuration } from '@/app/configuration/configuration';
import { Log } from '@/app/log/Log';
import { Colors } from '@/design-system/colors/Colors';
import { Icons } from '@/design-system/icons/Icons';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import { pageStyles } from '../pageStyles';
import { PageHeading } from '../tab/PageHeading';
import type { FlexSubscription } from './FlexService';
import { OVChipCardWebView } from './OVChipCardWebView';
import { type Shop, ShopSelector } from './ShopSelector';
import { SubscriptionList } from './SubscriptionList';

export function FlexScreen() {
  const [chosen, setChosen] = useState<FlexSubscription>();
  const [webViewUrl, setWebViewUrl] = useState<string>();
  const { title, howItWorks, usp1, usp2, usp3 } = i18n.shop.flex;

  // Clearing the subscription unmounts the selector. That one remembers its choice and stays
  // hidden after it, so without this step a next press in the list would not bring it up again.
  async function order({ webshopUrl, ovPayWebshopUrl }: FlexSubscription, shop: Shop) {
    setChosen(undefined);
    if (shop === 'ovchipcard') return setWebViewUrl(webshopUrl);
    // The two parts are joined as they are, with no slash put in between, so one of them has to
    // bring it. The other shop gets its path as it stands.
    const hasOpened = await openAddress(`${configuration.OVPAY_WEBSHOP_URL}${ovPayWebshopUrl}`);
    if (!hasOpened) Log.warn('Could not open the OVpay web shop');
  }

  return (
    <>
      <ScrollViewScreen contentContainerStyle={pageStyles.content}>
        <PageHeading title={title} howItWorks={howItWorks} />
        <View style={styles.points}>
          {[usp1, usp2, usp3].map((point) => (
            <View key={point} style={styles.point}>
              <Icons.checkmark fill={Colors.accessGreen} style={iconSizeStyles.normal} />
              <Text variant="label" style={flexStyles.flex1}>
                {point}
              </Text>
            </View>
          ))}
        </View>
        <SubscriptionList onPress={setChosen} />
      </ScrollViewScreen>
      {chosen && (
        <ShopSelector
          subscription={chosen}
          onSelect={(shop) => order(chosen, shop)}
          onCancel={() => setChosen(undefined)}
        />
      )}
      {webViewUrl !== undefined && (
        <OVChipCardWebView webViewUrl={webViewUrl} onClose={() => setWebViewUrl(undefined)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  points: { gap: styleConsts.spacing4, marginBottom: styleConsts.spacing8 },
  point: { flexDirection: 'row', gap: styleConsts.spacing8 },
});
