import { QueryClient } from '@tanstack/react-query';
import { configuration } from '@/app/configuration/configuration';
import { ApiGateway } from '@/app/gateway/ApiGateway';
import { JWTGenerator } from '@/app/gateway/JWTGenerator';
import { BugSnagSink } from '@/app/log/BugSnagSink';
import { ConsoleSink } from '@/app/log/ConsoleSink';
import { ElasticSearchApi } from '@/app/log/ElasticSearchApi';
import { ElasticSearchSink } from '@/app/log/ElasticSearchSink';
import { Log } from '@/app/log/Log';
import { LogLevel } from '@/app/log/LogLevel';
import { Injector } from '@/app/registry/Injector';

// Everything that lives as long as the app, made once and in this order.

export const injector = new Injector();
injector.bindTo(ApiGateway, new ApiGateway(configuration.API_BASE_URL, new JWTGenerator()));

const elasticSearchApi = injector.resolve(ElasticSearchApi);
const consoleLevel = Log.toLogLevel(configuration.CONSOLE_LOG_LEVEL) ?? LogLevel.Debug;
console.debug('Logging to console with level', consoleLevel);
Log.registerSink(new ConsoleSink(consoleLevel))
  .registerSink(new ElasticSearchSink(elasticSearchApi, LogLevel.Information))
  .registerSink(new BugSnagSink(LogLevel.Error));

export const queryClient = new QueryClient({
  defaultOptions: { queries: { staleTime: 0, gcTime: 300_000 } },
});
