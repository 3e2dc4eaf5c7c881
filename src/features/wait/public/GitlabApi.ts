import { configuration } from '@/app/configuration/configuration';
import { ApiGateway } from '@/app/gateway/ApiGateway';
import { isError } from '@/app/log/toError';
import { Service } from '@/app/registry/Injector';

export interface FeatureFlagDto {
  active: boolean;
}

@Service(ApiGateway)
export class GitlabApi {
  constructor(private readonly gateway: ApiGateway) {}

  async getWaitWebviewToggle(): Promise<FeatureFlagDto | null> {
    const flag = `wait-webview-${configuration.GITLAB_FEATURE_FLAG_SUFFIX}`;
    try {
      return await this.gateway.getJson(`/gitlab-api-app/feature_flags/${flag}`);
    } catch (error) {
      throw isError(error) ? error : new Error(typeof error === 'string' ? error : 'Unknown');
    }
  }
}
