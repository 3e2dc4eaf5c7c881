import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet } from 'react-native';
import type { MenuRoutes } from '@/app/navigation/routes';
import { useService } from '@/app/registry/useService';
import { useIsDeveloperMode } from '@/app/settings/developerMode';
import { settingsStore } from '@/app/settings/settingsStore';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { WarningCard } from '@/design-system/cards/WarningCard';
import { Icons } from '@/design-system/icons/Icons';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { MenuButtonGroup } from '@/design-system/menu/MenuButtonGroup';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { DeveloperMenu } from './DeveloperMenu';

export function DeveloperMenuScreen({ navigation }: NativeStackScreenProps<MenuRoutes, 'developer'>) {
  const dispatch = useAppDispatch();
  const { toggleDeveloperMode } = useService(settingsStore).actions;
  const isDeveloperMode = useIsDeveloperMode();

  const disableDevMode = () => {
    dispatch(toggleDeveloperMode());
    navigation.goBack();
  };

  return (
    <Screen>
      <ScrollView contentContainerStyle={styles.content}>
        <WarningCard text={i18n.menu.developer.warning} style={styles.warning} />
        <MenuButtonGroup>
          <MenuButton iconLeft={Icons.logout} label={i18n.menu.developer.disable} onPress={disableDevMode} />
        </MenuButtonGroup>
        {isDeveloperMode && <DeveloperMenu />}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: styleConsts.spacing12 },
  warning: { marginHorizontal: styleConsts.spacing12, marginTop: styleConsts.spacing12 },
});
