/*
 * Turns the fields of a CMS page into the explanation of a score that the modal shows. The field
 * names of the score table are listed once, and both its type and its mapping follow from that
 * list.
 */
import { type CmsAsset, getAsset } from '@/app/cms/cmsPage';
import { pictureUrl } from '@/app/cms/pictureUrl';
import { AccessibilityInfoType } from '../../public/stopwise/AccessibilityInfoType';

export const scoreTableFields = [
  'scoreHeader',
  'scoreDescriptionHeader',
  'score3description',
  'score2description',
  'score1description',
  'score0description',
] as const;

export type ScoreTable = Record<(typeof scoreTableFields)[number], string>;

export interface AccessibilityInfoFields extends Partial<ScoreTable> {
  id?: string;
  modalHeader?: string;
  markdownBody1?: string;
  markdownBody2?: string;
  image?: { sys: { id: string } };
}

/** The editors' explanation of one kind of score. Its contents are Markdown. */
export interface AccessibilityInfo {
  type: AccessibilityInfoType;
  title?: string;
  topContent?: string;
  /** Empty without a picture. */
  imageUrl: string;
  scoreTable?: ScoreTable;
  bottomContent: string;
}

export function mapToAccessibilityInfo(
  fields: AccessibilityInfoFields,
  assets: readonly CmsAsset[],
): AccessibilityInfo | undefined {
  // Searching the enum's values turns a free string into a known type. A missing or unknown id
  // gives undefined with a warning, not an error.
  const type = Object.values(AccessibilityInfoType).find((known) => known === fields.id);
  if (!type) {
    console.warn('Unknown accessibility info type:', fields.id);
    return undefined;
  }
  const picture = getAsset(fields.image?.sys.id, assets);
  return {
    type,
    title: fields.modalHeader,
    topContent: fields.markdownBody1,
    imageUrl: picture ? pictureUrl(picture) : '',
    scoreTable: mapScoreTable(fields),
    bottomContent: fields.markdownBody2 ?? '',
  };
}

function mapScoreTable(fields: AccessibilityInfoFields): ScoreTable | undefined {
  // Empty texts count as missing, so a table without any content is left out altogether.
  if (scoreTableFields.every((name) => !fields[name])) return undefined;
  // One filled field is enough for a table: with only score3description set, the other five become
  // empty strings. The cast is needed because Object.fromEntries forgets the exact keys.
  return Object.fromEntries(scoreTableFields.map((name) => [name, fields[name] ?? ''])) as ScoreTable;
}
