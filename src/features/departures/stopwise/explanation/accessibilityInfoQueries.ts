/*
 * Loads all explanations under one query key and lets callers pick theirs by type, so that several
 * types share a single cached answer.
 */
import { useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import type { QueryOptions } from '../../public/QueryOptions';
import type { AccessibilityInfoType } from '../../public/stopwise/AccessibilityInfoType';
import type { AccessibilityInfo } from './AccessibilityInfo';
import { AccessibilityInfoService } from './AccessibilityInfoService';

function useAllAccessibilityInfosQuery<Data>(options: QueryOptions<AccessibilityInfo[], Data>) {
  const service = useService(AccessibilityInfoService);
  return useQuery({ queryKey: ['accessibilityInfo'], queryFn: () => service.getAccessibilityInfo(), ...options });
}

/**
 * Gives null when the loaded list has no such type; undefined is left to mean that there is no
 * data yet.
 */
export function useAccessibilityInfoQuery(type: AccessibilityInfoType) {
  return useAllAccessibilityInfosQuery({ select: (infos) => infos.find((info) => info.type === type) ?? null });
}
