import { useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { i18n } from '@/localisation/v1/i18n';
import { type FloorPlans, FloorPlansService } from '../public/floor-plans/FloorPlansService';

/** Loaded once for each opening of the screen. */
export function useFloorPlanGroups() {
  const service = useService(FloorPlansService);
  return useQuery({
    queryKey: ['floorPlans', i18n.getLanguage()],
    queryFn: () => service.getFloorPlans(),
    select: toGroups,
    staleTime: Infinity,
    gcTime: 0,
  });
}

/** The plans of a group without a title come last. */
function toGroups({ groupNames, plans }: FloorPlans) {
  const names = new Set([...groupNames.filter(Boolean), '']);
  return [...names]
    .map((name) => ({ name: name || 'Unknown', plans: plans.filter((plan) => plan.groupName === name) }))
    .filter((group) => group.plans.length > 0);
}
