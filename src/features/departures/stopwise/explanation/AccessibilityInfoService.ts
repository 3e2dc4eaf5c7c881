/*
 * Fetches the explanations from the CMS in the app's current language and maps each entry,
 * together with the assets delivered alongside, to the app's own type. Entries that the mapper
 * turns into nothing are left out of the list.
 */
import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { notEmpty } from '@/app/lists/lists';
import { Service } from '@/app/registry/Injector';
import { i18n } from '@/localisation/v2/i18n';
import {
  type AccessibilityInfo,
  type AccessibilityInfoFields,
  mapToAccessibilityInfo,
  scoreTableFields,
} from './AccessibilityInfo';

const fields = ['name', 'id', 'modalHeader', 'markdownBody1', 'markdownBody2', 'image', ...scoreTableFields];

@Service(ContentfulAPI)
export class AccessibilityInfoService {
  constructor(private readonly cms: ContentfulAPI) {}

  async getAccessibilityInfo(): Promise<AccessibilityInfo[]> {
    const { items, includes } = await this.cms.getEntities<AccessibilityInfoFields>(
      'stopwiseexplanationmodal',
      fields,
      i18n.getLanguage(),
    );
    // Entries refer to assets that come separately in the response; one without assets gives the
    // mapper an empty list.
    return items.map((item) => mapToAccessibilityInfo(item.fields, includes?.Asset ?? [])).filter(notEmpty);
  }
}
