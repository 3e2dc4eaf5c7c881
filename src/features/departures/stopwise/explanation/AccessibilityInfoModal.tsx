/*
 * Shows the explanation of one kind of score, named by the route. Until there is an explanation,
 * QueryView covers loading, failure and an empty answer. After that the page is drawn from top to
 * bottom: text, picture, score table, text.
 */
import { type RouteProp, useNavigation } from '@react-navigation/native';
import { Image, StyleSheet } from 'react-native';
import type { RootRoutes } from '@/app/navigation/routes';
import { PreRedesignMarkdown } from '@/design-system/markdown/PreRedesignMarkdown';
import { useHeaderTitle } from '@/design-system/navigation/useHeaderTitle';
import { QueryView } from '@/design-system/query-view/QueryView';
import { Screen } from '@/design-system/screens/Screen';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { useAccessibilityInfoQuery } from './accessibilityInfoQueries';
import { ScoreTableView } from './ScoreTableView';

export function AccessibilityInfoModal({ route }: { route: RouteProp<RootRoutes, 'accessibilityInfoModal'> }) {
  const query = useAccessibilityInfoQuery(route.params.options.type);
  const info = query.data;
  const navigation = useNavigation();
  const texts = i18n.stopwise.explanationModal;
  const notAvailable = { message: texts.notAvailable };
  // Runs before the early return, as hooks must. The general title serves while loading, and also
  // when the explanation has an empty title, which ?? would let through.
  useHeaderTitle(info?.title || texts.title);

  // Checks the data instead of the query's status, so an explanation that is already there stays
  // on screen if a later refetch fails. QueryView needs a child function, but there is nothing for
  // it to draw here.
  if (!info) {
    return (
      <Screen style={styles.content}>
        <QueryView query={query} failure={notAvailable} nothing={notAvailable}>
          {() => null}
        </QueryView>
      </Screen>
    );
  }
  return (
    <ScrollViewScreen isTextOnly contentContainerStyle={styles.content}>
      <PreRedesignMarkdown value={info.topContent} afterOpenUrl={navigation.goBack} />
      {info.imageUrl !== '' && (
        <Image
          source={{ uri: info.imageUrl }}
          resizeMode="contain"
          style={styles.picture}
          testID="explanation-picture"
        />
      )}
      {info.scoreTable && <ScoreTableView scoreTable={info.scoreTable} />}
      <PreRedesignMarkdown value={info.bottomContent} afterOpenUrl={navigation.goBack} />
    </ScrollViewScreen>
  );
}

const styles = StyleSheet.create({
  content: { padding: styleConsts.spacing12, gap: styleConsts.spacing12 },
  picture: { width: '100%', height: 220 },
});
