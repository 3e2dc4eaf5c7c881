/*
 * Draws one card of toggles for the lines of a single mode of transport, with a link that chooses
 * or drops the whole group at once. The chosen names live in the store and not in the component:
 * the toggles and the link read the same list, dispatch a change to it, and are redrawn when the
 * selector gives the new list. Both kinds of press go through one helper, which takes a list of
 * names even for a single line.
 */
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '@/app/formatting/texts';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { PreRedesignToggleButton } from '@/design-system/buttons/PreRedesignToggleButton';
import { TextLink } from '@/design-system/buttons/TextLink';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { ModeOfTransportIcon } from '@/design-system/icons/ModeOfTransportIcon';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { Line } from '@/features/departures/public/lines/Line';
import type { PublicModeOfTransport } from '@/features/planner/public/transport/modes';
import { i18n } from '@/localisation/v1/i18n';
import { pingelStore } from '../public/route-alerts/pingelStore';
import { toggleStyles } from './toggleStyles';

export function LineGroup({ mode, lines }: { mode: PublicModeOfTransport; lines: Line[] }) {
  const { actions, selectors } = useService(pingelStore);
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(selectors.getLines);

  // The store knows a line by its internalLineName, while the toggles show its lineName. Comparing
  // or dispatching the shown name would miss the stored choice.
  const names = lines.map(({ internalLineName }) => internalLineName);
  // One line that is not chosen is enough to make this false. With two lines of which one is
  // chosen, the link offers to select all and passes both names, so the one already in the store
  // is sent again.
  const areAllChosen = names.every((name) => chosen.includes(name));
  const title = capitalizeFirstLetter(i18n.transportModes[mode]);
  const linkText = areAllChosen ? i18n.screens.pingel.deselectAllLines : i18n.screens.pingel.selectAllLines;
  // The value picks the action: true adds the names, false removes them. The link passes the
  // opposite of areAllChosen, a toggle the value it has just been given.
  const choose = (some: string[], value: boolean) =>
    dispatch(value ? actions.addLines(some) : actions.removeLines(some));

  return (
    <Card padding={styleConsts.spacing16} style={flexStyles.gap12}>
      <View style={styles.header}>
        <Text variant="heading5" accessibilityRole="header">
          {title}
        </Text>
        <TextLink
          text={linkText}
          onPress={() => choose(names, !areAllChosen)}
          accessibilityLabel={`${linkText}: ${title}`}
          testID={`${areAllChosen ? 'deselectAll' : 'selectAll'}_${mode}`}
        />
      </View>
      <View style={[flexStyles.row, flexStyles.gap12]}>
        <ModeOfTransportIcon mode={mode} fill={Colors.brandBlue} style={iconSizeStyles.extraLarge} />
        <View style={toggleStyles.grid}>
          {lines.map(({ lineName, internalLineName }) => (
            <PreRedesignToggleButton
              key={internalLineName}
              text={lineName}
              a11yLabel={`${title} ${lineName}`}
              value={chosen.includes(internalLineName)}
              onChange={(value) => choose([internalLineName], value)}
              style={toggleStyles.toggle}
              testID={`${mode}_${internalLineName}`}
            />
          ))}
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: styleConsts.spacing12,
  },
});
