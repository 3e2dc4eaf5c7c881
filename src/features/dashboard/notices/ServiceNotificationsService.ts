import { DateTime } from 'luxon';
import isLower from 'semver/functions/lt';
import maxSatisfying from 'semver/ranges/max-satisfying';
import { ContentfulAPI } from '@/app/cms/ContentfulAPI';
import { Service } from '@/app/registry/Injector';
import { i18n } from '@/localisation/v2/i18n';
import { appVersion } from '@/platform/device/device';

interface Notice {
  title: string;
  /** Markdown. */
  content: string;
  developerModeOnly: boolean;
}

export interface ServiceNotification extends Notice {
  lastUpdated: DateTime;
}

export interface SystemUpdateNotification extends Notice {
  urgency?: string;
  /** The notice is meant for every version below it. */
  maximumVersionNumber: string;
}

interface NoticeDto {
  title: string;
  content: string;
  urgency?: string;
  developerModeOnly?: boolean;
}

/** What the editors want to tell on the home screen. */
@Service(ContentfulAPI)
export class ServiceNotificationsService {
  constructor(private readonly cms: ContentfulAPI) {}

  async getServiceNotification(): Promise<ServiceNotification | null> {
    const { items } = await this.cms.getEntities<NoticeDto & { lastUpdated: string }>(
      'notification',
      ['title', 'lastUpdated', 'urgency', 'content', 'developerModeOnly'],
      i18n.getLanguage(),
    );
    if (!items[0]) return null;
    const { title, lastUpdated, content, developerModeOnly = false } = items[0].fields;
    return { title, lastUpdated: DateTime.fromISO(lastUpdated), content, developerModeOnly };
  }

  /** The notice for the highest released version, when this app is older. */
  async getSystemUpdateNotification(): Promise<SystemUpdateNotification | null> {
    const entries = await this.cms.getAllEntities<NoticeDto & { maximumVersionNumber?: string }>(
      'system-update-notification',
      ['title', 'content', 'urgency', 'maximumVersionNumber', 'developerModeOnly'],
      i18n.getLanguage(),
    );
    const versions = entries.flatMap(({ fields }) => fields.maximumVersionNumber ?? []);
    const highest = maxSatisfying(versions, '*');
    if (!highest || !isLower(appVersion(), highest)) return null;
    const { fields } = entries.find((entry) => entry.fields.maximumVersionNumber === highest)!;
    return { ...fields, maximumVersionNumber: highest, developerModeOnly: fields.developerModeOnly ?? false };
  }
}
