import { StyleSheet, View } from 'react-native';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { Spinner } from '@/design-system/spinner/Spinner';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { NewsItemBlock } from './NewsItemBlock';
import { useNewsItemsQuery } from './useNewsItemsQuery';

export function NewsScreen() {
  return (
    <ScrollViewScreen contentContainerStyle={styles.page}>
      <News />
    </ScrollViewScreen>
  );
}

function News() {
  const { data: items, error } = useNewsItemsQuery();
  const texts = i18n.menu.news;

  if (error) return <LumoraCard type="oeps" {...(isNetworkError(error) ? texts.networkError : texts.genericError)} />;
  if (!items) return <Spinner />;
  if (items.length === 0) return <LumoraCard type="tip" message={texts.noneFound} />;
  return (
    <View testID="news-items" style={styles.tiles}>
      {items.map((item) => (
        <NewsItemBlock key={item.id} item={item} />
      ))}
    </View>
  );
}

/** Phones and each browser have their own words for it. */
function isNetworkError({ message }: Error): boolean {
  return /^(network request failed|fetch failed|failed to fetch|load failed|networkerror)/i.test(message);
}

const styles = StyleSheet.create({
  page: { padding: styleConsts.spacing16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: styleConsts.spacing16 },
});
