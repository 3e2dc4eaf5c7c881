/*
 * Shows the fares of one shared-mobility location: a card with its header, and below it the fares
 * as Markdown. All of it comes from the location in the route's parameters, and nothing is loaded
 * here.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import type { RootRoutes } from '@/app/navigation/routes';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { Markdown } from '@/design-system/markdown/Markdown';
import type { MarkdownStyle } from '@/design-system/markdown/MarkdownStyle';
import { useHeaderTitle } from '@/design-system/navigation/useHeaderTitle';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { MaasHeader } from '../public/details/MaasHeader';

export function MaasFaresModal({ route }: NativeStackScreenProps<RootRoutes, 'maasFaresModal'>) {
  const { maasLocation } = route.params.options;
  const { brand, metadata } = maasLocation.facility;
  // The title holds the brand, which is known only from the route's parameters, so it is set from
  // within the screen.
  useHeaderTitle(`${i18n.map.maasFares.headerTitle} ${brand}`);

  // Metadata may be absent. Markdown then gets no content, and the card with the header still
  // shows.
  return (
    <ScrollViewScreen isTextOnly contentContainerStyle={styles.content} testID="maas-fares-modal">
      <Card padding={styleConsts.spacing16}>
        <MaasHeader maasLocation={maasLocation} />
      </Card>
      <Markdown markdownStyle={tableStyle}>{metadata?.fares}</Markdown>
    </ScrollViewScreen>
  );
}

/**
 * Takes the borders off the table and its rows, so that spacing and the white, rounded head set
 * its parts apart.
 */
const tableStyle: MarkdownStyle = {
  table: { borderWidth: 0, marginVertical: styleConsts.spacing16 },
  thead: { backgroundColor: Colors.white, borderRadius: styleConsts.borderRadius8 },
  tr: { borderBottomWidth: 0, padding: styleConsts.spacing4 },
};

const styles = StyleSheet.create({
  content: { padding: styleConsts.spacing16, paddingBottom: styleConsts.screenBottomPadding },
});
