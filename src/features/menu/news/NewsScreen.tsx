/*
 * Shows the news items as tiles that wrap onto new rows, on a scrolling page. One query result
 * drives it all: QueryView gets the query, a failure text and a tip for when there is nothing to
 * show, and calls the child function with the items. The failure text depends on whether the error
 * looks like a lost connection or a timeout.
 */
import { StyleSheet, View } from 'react-native';
import { isTimeout } from '@/app/gateway/isTimeout';
import { LumoraCard } from '@/design-system/cards/LumoraCard';
import { QueryView } from '@/design-system/query-view/QueryView';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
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
  const news = useNewsItemsQuery();
  const texts = i18n.menu.news;

  return (
    <QueryView
      query={news}
      failure={isNetworkError(news.error) ? texts.networkError : texts.genericError}
      nothing={<LumoraCard type="tip" message={texts.noneFound} />}
    >
      {(items) => (
        <View testID="news-items" style={styles.tiles}>
          {items.map((item) => (
            <NewsItemBlock key={item.id} item={item} />
          ))}
        </View>
      )}
    </QueryView>
  );
}

function isNetworkError(error: Error | null): boolean {
  // Phones and each browser have their own words for a lost connection.
  const lostConnection = /^(network request failed|fetch failed|failed to fetch|load failed|networkerror)/i;
  // No error counts as an empty message, which the pattern can't match. The pattern holds only at
  // the start and ignores case, so "Network request failed" matches and "The fetch failed" does
  // not.
  return isTimeout(error) || lostConnection.test(error?.message ?? '');
}

const styles = StyleSheet.create({
  page: { padding: styleConsts.spacing16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: styleConsts.spacing16 },
});
