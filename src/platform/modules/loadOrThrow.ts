/**
 * For code that runs a module for the first time. The bundler reports a module that throws as a fatal error, which
 * ends the app on a phone; here the caller gets the error instead.
 */
export function loadOrThrow<Value>(load: () => Value): Value {
  if (typeof ErrorUtils === 'undefined') return load();
  const endApp = ErrorUtils.getGlobalHandler();
  const failures: unknown[] = [];
  ErrorUtils.setGlobalHandler((error) => failures.push(error));
  try {
    const value = load();
    if (failures.length === 0) return value;
  } catch (error) {
    failures.push(error);
  } finally {
    ErrorUtils.setGlobalHandler(endApp);
  }
  throw failures[0];
}
