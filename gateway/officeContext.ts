import { Memory } from './Memory';
import type { OfficeContext } from './office';

type Surroundings = Pick<OfficeContext, 'clock' | 'say' | 'cmsContent'>;

export function createOfficeContext(surroundings: Surroundings, memoryFile?: string): OfficeContext {
  const instances = new Map<unknown, unknown>();
  const context: OfficeContext = {
    ...surroundings,
    memory: new Memory(memoryFile),
    resolve<Shared>(type: new (context: OfficeContext) => Shared) {
      if (!instances.has(type)) instances.set(type, new type(context));
      return instances.get(type) as Shared;
    },
  };
  return context;
}
