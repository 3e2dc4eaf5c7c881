import type { PlanningCategory } from '@/app/travel-information/disruption';
import { Colors } from '@/design-system/colors/Colors';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';

export const categoryLooks: Record<PlanningCategory, { icon: IconComponent; color: string }> = {
  Planned: { icon: Icons.detour, color: Colors.royalBlue },
  Unexpected: { icon: Icons.alert, color: Colors.superDarkOrange },
};
