import { useEffect } from 'react';
import { PreRedesignMarkdown } from '../markdown/PreRedesignMarkdown';
import { ScrollViewScreen } from '../screens/ScrollViewScreen';
import { styleConsts } from '../style/styleConsts';

interface InfoModalProps {
  route: { params: { options: InfoModalOptions } };
  navigation: { setOptions: (options: { title: string }) => void };
}

interface InfoModalOptions {
  title: string;
  /** Markdown. */
  content: string;
}

/** The screen of the root stack that shows a longer text under its own title. */
export function InfoModal({ route, navigation }: InfoModalProps) {
  const { title, content } = route.params.options;
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <ScrollViewScreen isTextOnly contentContainerStyle={{ padding: styleConsts.spacing12 }}>
      <PreRedesignMarkdown value={content} />
    </ScrollViewScreen>
  );
}
