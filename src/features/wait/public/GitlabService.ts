import { Service } from '@/app/registry/Injector';
import { type FeatureFlagDto, GitlabApi } from './GitlabApi';

interface FeatureFlag {
  active: boolean;
}

/** The switches with which the operator turns parts of the app on and off. */
@Service(GitlabApi)
export class GitlabService {
  constructor(private readonly api: GitlabApi) {}

  async getWaitWebviewToggle(): Promise<FeatureFlag> {
    const answer = await this.api.getWaitWebviewToggle();
    if (!answer) throw new Error('No Wait Webview toggle was found');
    return mapToFeatureFlag(answer);
  }
}

function mapToFeatureFlag({ active }: FeatureFlagDto): FeatureFlag {
  return { active };
}
