/*
 * Loads a card's debt and its missed check-ins through EmvService and caches them with React
 * Query. The xBot is part of both keys, so one card never shows the cached result of another.
 */
import { useQuery } from '@tanstack/react-query';
import { useService } from '@/app/registry/useService';
import { EmvService } from '../back-office/EmvService';

const emvDebtKey = (xBot: string) => ['emvDebt', xBot];
const emvMissedCkiCkoKey = (xBot: string) => ['missedEmvCkiCko', xBot];

/** `enabled` lets a covered screen rest. */
export function useEmvDebtQuery(xBot: string, enabled = true) {
  const service = useService(EmvService);
  return useQuery({ queryKey: emvDebtKey(xBot), queryFn: () => service.getDebt(xBot), enabled });
}

export function useEmvMissedCkiCkoQuery(xBot: string, enabled = true) {
  const service = useService(EmvService);
  return useQuery({ queryKey: emvMissedCkiCkoKey(xBot), queryFn: () => service.getMissedCkiCko(xBot), enabled });
}
