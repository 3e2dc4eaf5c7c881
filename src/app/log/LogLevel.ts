export enum LogLevel {
  Verbose = 0,
  Debug = 1,
  Information = 2,
  Warning = 3,
  Error = 4,
  Fatal = 5,
  Never = 6,
}

const levelsByName = new Map<string, LogLevel>([
  ['verbose', LogLevel.Verbose],
  ['debug', LogLevel.Debug],
  ['info', LogLevel.Information],
  ['information', LogLevel.Information],
  ['warn', LogLevel.Warning],
  ['warning', LogLevel.Warning],
  ['error', LogLevel.Error],
  ['critical', LogLevel.Fatal],
  ['fatal', LogLevel.Fatal],
  ['none', LogLevel.Never],
]);

export function toLogLevel(name: string): LogLevel | undefined {
  return levelsByName.get(name.toLowerCase());
}
