import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { widgetsStore } from '@/features/dashboard/public/widgetsStore';
import { HasAddedFerryWidgetView, HasNotAddedFerryWidgetView } from './ferryWidgetViews';

interface Props {
  /** Stores the ferry that the widget is to show. */
  chooseFerry(): Promise<void>;
  style?: StyleProp<ViewStyle>;
}

/** Offers the ferry widget to whoever doesn't have it yet. */
export function FerryPrompt({ chooseFerry, style }: Props) {
  const { actions, selectors } = useService(widgetsStore);
  const hasWidget = useAppSelector(selectors.getActiveWidgetNames).includes('ferry');
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<'offered' | 'loading' | 'added'>('offered');

  async function addWidget() {
    setStatus('loading');
    // Without a ferry, the widget itself asks the traveller for one.
    await chooseFerry().catch(() => {});
    dispatch(actions.addWidget('ferry'));
    setStatus('added');
  }

  if (hasWidget && status === 'offered') return null;
  return (
    <View style={style} testID="ferry-cta">
      {status === 'added' ? (
        <HasAddedFerryWidgetView />
      ) : (
        <HasNotAddedFerryWidgetView onPress={addWidget} loading={status === 'loading'} />
      )}
    </View>
  );
}
