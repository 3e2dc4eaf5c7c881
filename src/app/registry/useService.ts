import { createContext, useContext } from 'react';
import { Injector, type Token } from './Injector';

const InjectionContext = createContext(new Injector());

export const InjectionProvider = InjectionContext.Provider;

export function useService<T>(token: Token<T>): T {
  return useContext(InjectionContext).resolve(token);
}
