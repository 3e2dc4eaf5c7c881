/*
 * Fetches the floor plans from the CMS in the app's language and flattens them to rows that carry
 * the name of their group. One request brings the plans and, beside them, the linked group
 * entries; each plan's link is then looked up among those entries.
 */
import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { type CmsEntity, getEntry } from '@/app/cms/cmsPage';
import { Log } from '@/app/log/Log';
import { Service } from '@/app/registry/Injector';
import { i18n } from '@/localisation/v1/i18n';

interface FloorPlanDto {
  group?: { sys: { id: string } };
  title: string;
  url: string;
}

interface FloorPlan {
  /** Empty when the group has no title. */
  groupName: string;
  title: string;
  url: string;
}

export interface FloorPlans {
  groupNames: string[];
  plans: FloorPlan[];
}

@Service(ContentfulAPI)
export class FloorPlansService {
  constructor(private readonly cms: ContentfulAPI) {}

  async getFloorPlans(): Promise<FloorPlans> {
    const language = i18n.getLanguage();
    const page = await this.cms.getEntities<FloorPlanDto>('floor-plans', ['group', 'title', 'url'], language);
    const groups = page.includes?.Entry ?? [];
    const plans = page.items.map(({ fields }) => mapFloorPlan(fields, groups));
    // The group names are sorted by character code, which puts "Zuid" before "noord", while the
    // titles follow the sorting rules of the language.
    return {
      groupNames: groups.map(nameOf).sort(),
      plans: plans.sort((a, b) => a.title.localeCompare(b.title, language)),
    };
  }
}

function mapFloorPlan({ group: link, title, url }: FloorPlanDto, groups: CmsEntity[]): FloorPlan {
  const group = getEntry(link?.sys.id, groups);
  // One plan whose group can't be found makes the whole list fail, as the throw ends the `map` in
  // `getFloorPlans`.
  if (!group) {
    Log.debug('Error: floor plan group not found');
    throw new Error('Error: floor plan group not found');
  }
  return { groupName: nameOf(group), title, url };
}

function nameOf(group: CmsEntity): string {
  return String(group.fields.title ?? '');
}
