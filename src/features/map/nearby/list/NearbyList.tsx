import type { ReactNode } from 'react';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { onlyUniqueProp } from '@/app/lists/lists';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { QueryView, type ViewedQuery } from '@/design-system/query-view/QueryView';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import type { MapTab } from '../state/MapContext';
import { useMapContext } from '../state/MapContext';
import type { MapItem } from '../state/MapItem';
import { idOf } from '../state/MapItem';

interface Props<Item> {
  tab: MapTab;
  query: ViewedQuery<Item[]>;
  renderRow(item: Item, select: () => void): ReactNode;
}

export function NearbyList<Item extends MapItem>({ tab, query, renderRow }: Props<Item>) {
  const { setSelectedItem } = useMapContext();
  const { networkError, noResultsError } = i18n.map.tabs[tab];

  return (
    <QueryView query={query} failure={networkError} nothing={noResultsError} mustBeFresh>
      {(items) => (
        <Card padding={styleConsts.spacing4} testID="nearby-list">
          {items.filter(onlyUniqueProp(idOf)).map((item, index) => (
            <Fragment key={idOf(item)}>
              {index > 0 && <View style={styles.line} />}
              {renderRow(item, () => setSelectedItem(item))}
            </Fragment>
          ))}
        </Card>
      )}
    </QueryView>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, marginHorizontal: styleConsts.spacing8, backgroundColor: Colors.heavenBlue },
});
