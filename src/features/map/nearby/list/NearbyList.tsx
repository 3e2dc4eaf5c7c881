import type { ReactNode } from 'react';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { onlyUniqueProp } from '@/app/lists/lists';
import { Card } from '@/design-system/cards/Card';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { Colors } from '@/design-system/colors/Colors';
import { Spinner } from '@/design-system/spinner/Spinner';
import { spinnerStyles } from '@/design-system/style/placeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import type { MapTab } from '../state/MapContext';
import { useMapContext } from '../state/MapContext';
import type { MapItem } from '../state/MapItem';
import { idOf } from '../state/MapItem';

interface Props<Item> {
  tab: MapTab;
  /** Absent until the first answer has come. */
  items: Item[] | undefined;
  isError: boolean;
  renderRow(item: Item, select: () => void): ReactNode;
}

export function NearbyList<Item extends MapItem>({ tab, items, isError, renderRow }: Props<Item>) {
  const { setSelectedItem } = useMapContext();
  const { networkError, noResultsError } = i18n.map.tabs[tab];

  if (isError) return <LumoraCard type="oeps" {...networkError} />;
  if (!items) return <Spinner style={spinnerStyles.screenSpinner} />;
  if (items.length === 0) return <LumoraCard type="oeps" {...noResultsError} />;
  return (
    <Card padding={styleConsts.spacing4} testID="nearby-list">
      {items.filter(onlyUniqueProp(idOf)).map((item, index) => (
        <Fragment key={idOf(item)}>
          {index > 0 && <View style={styles.line} />}
          {renderRow(item, () => setSelectedItem(item))}
        </Fragment>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, marginHorizontal: styleConsts.spacing8, backgroundColor: Colors.heavenBlue },
});
