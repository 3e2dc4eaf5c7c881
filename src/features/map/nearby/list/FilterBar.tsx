import { StyleSheet } from 'react-native';
import { TextButton } from '@/design-system/buttons/TextButton';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { styleConsts } from '@/design-system/style/styleConsts';
import { SidewaysScrollView } from '@/platform/scroll/SidewaysScrollView';

interface Props<Filter> {
  allFilters: readonly Filter[];
  excludedFilters: Filter[];
  updateExcludedFilters(excluded: Filter[]): void;
  describe(filter: Filter): { label: string; icon?: IconComponent };
}

export function FilterBar<Filter extends string>(props: Props<Filter>) {
  const { allFilters, excludedFilters, updateExcludedFilters, describe } = props;

  const toggle = (filter: Filter, isActive: boolean) =>
    updateExcludedFilters(
      isActive ? excludedFilters.filter((other) => other !== filter) : [...excludedFilters, filter],
    );

  return (
    <SidewaysScrollView contentContainerStyle={styles.row}>
      {allFilters.map((filter) => (
        <FilterButton
          key={filter}
          {...describe(filter)}
          isActive={!excludedFilters.includes(filter)}
          onToggle={(isActive) => toggle(filter, isActive)}
        />
      ))}
    </SidewaysScrollView>
  );
}

interface FilterButtonProps {
  label: string;
  icon?: IconComponent;
  isActive: boolean;
  onToggle(isActive: boolean): void;
}

function FilterButton({ label, icon, isActive, onToggle }: FilterButtonProps) {
  return (
    <TextButton
      size="small"
      variant={isActive ? 'secondary' : 'secondaryInverse'}
      text={label}
      iconLeft={icon}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isActive }}
      onPress={() => onToggle(!isActive)}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: styleConsts.spacing8, paddingVertical: styleConsts.spacing8, paddingHorizontal: styleConsts.spacing16 },
});
