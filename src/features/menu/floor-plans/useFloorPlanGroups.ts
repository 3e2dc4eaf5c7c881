import { useEffect, useState } from 'react';
import { Log } from '@/app/log/Log';
import { useService } from '@/app/registry/useService';
import { type FloorPlan, type FloorPlans, FloorPlansService } from '../public/floor-plans/FloorPlansService';

interface FloorPlanGroup {
  name: string;
  plans: FloorPlan[];
}

/** Loads once for each opening of the screen. */
export function useFloorPlanGroups(): FloorPlanGroup[] | 'loading' | 'failed' {
  const service = useService(FloorPlansService);
  const [groups, setGroups] = useState<FloorPlanGroup[] | 'loading' | 'failed'>('loading');

  useEffect(() => {
    service.getFloorPlans().then(
      (floorPlans) => setGroups(toGroups(floorPlans)),
      (error) => {
        Log.debug('Error loading floor plans', error);
        setGroups('failed');
      },
    );
  }, [service]);
  return groups;
}

/** The plans of a group without a title come last. */
function toGroups({ groupNames, plans }: FloorPlans): FloorPlanGroup[] {
  const names = new Set([...groupNames.filter(Boolean), '']);
  return [...names]
    .map((name) => ({ name: name || 'Unknown', plans: plans.filter((plan) => plan.groupName === name) }))
    .filter((group) => group.plans.length > 0);
}
