/*
 * Draws a check box for each planning category, ticked as long as the category isn't excluded. The
 * list belongs to the parent: a box changes once onUpdate has led to new props.
 */
import { View } from 'react-native';
import { type PlanningCategory, planningCategories } from '@/app/travel-information/disruption';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { CheckBox } from '@/design-system/form/CheckBox';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { categoryLooks } from '../categoryLooks';

interface Props {
  title: string;
  excludedDisruptionCategories: PlanningCategory[];
  onUpdate: (excluded: PlanningCategory[]) => void;
}

/**
 * The list holds exclusions, so ticking a box removes its category and unticking adds it. With [a]
 * excluded, unticking b gives [a, b], and ticking a gives []. Each change makes a new array and
 * leaves the one from the props as it was, which the store relies on to notice a change.
 */
export function DisruptionPlanningCategoryFilter({ title, excludedDisruptionCategories: excluded, onUpdate }: Props) {
  return (
    <Card backgroundColor={Colors.clearBlue} style={flexStyles.gap12}>
      <Text variant="paragraphBold">{title}</Text>
      {planningCategories.map((category) => {
        // A new planning category needs an entry in categoryLooks, or this throws, and a text
        // under its own name in the translations.
        const { icon: Icon, color } = categoryLooks[category];
        const name = i18n.planner.disruptions[category];
        return (
          <View key={category} style={[flexStyles.row, flexStyles.alignCenter, flexStyles.gap12]}>
            <CheckBox
              value={!excluded.includes(category)}
              onValueChange={(isOn) =>
                onUpdate(isOn ? excluded.filter((other) => other !== category) : [...excluded, category])
              }
              accessibilityLabel={name}
              testID={`checkbox-${category}`}
            />
            <Icon fill={color} style={iconSizeStyles.large} />
            <Text variant="labelBold" style={flexStyles.flex1}>
              {name}
            </Text>
          </View>
        );
      })}
    </Card>
  );
}
