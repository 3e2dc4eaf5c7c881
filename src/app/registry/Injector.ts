import { Log } from '@/app/log/Log';

/** What the registry can resolve: a marked class, a class bound to an object, or a function that makes something once. */
export type Token<T> = (abstract new (...args: never[]) => T) | ((injector: Injector) => T);

type Resolved<Tokens extends readonly Token<unknown>[]> = {
  [I in keyof Tokens]: Tokens[I] extends Token<infer T> ? T : never;
};

type Constructor = new (...args: unknown[]) => unknown;

const dependenciesOf = new WeakMap<object, readonly Token<unknown>[]>();

/** Marks a class as a service of the registry; the tokens name what its constructor takes, in order. */
export function Service<const Tokens extends readonly Token<unknown>[]>(...tokens: Tokens) {
  return <C extends new (...args: Resolved<Tokens>) => unknown>(target: C) => {
    dependenciesOf.set(target, tokens);
    Log.debug(`Registered service [${target.name}]`);
  };
}

/** Holds one instance of everything that lives as long as the app. */
export class Injector {
  private readonly instances = new Map<unknown, unknown>([[Injector, this]]);

  bindTo<T>(token: Token<T>, instance: T): void {
    this.instances.set(token, instance);
  }

  resolve<T>(token: Token<T>): T {
    if (!this.instances.has(token)) this.instances.set(token, this.make(token));
    return this.instances.get(token) as T;
  }

  private make(token: Token<unknown>): unknown {
    const dependencies = dependenciesOf.get(token);
    if (!dependencies) return (token as (injector: Injector) => unknown)(this);
    return new (token as unknown as Constructor)(...dependencies.map((dependency) => this.resolve(dependency)));
  }
}
