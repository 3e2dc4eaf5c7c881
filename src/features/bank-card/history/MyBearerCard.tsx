/*
 * Draws the bearer's card with the date it was added and a link that opens the edit sheet. Removal
 * isn't handled here: onRemove only passes through to that sheet.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { View } from 'react-native';
import { toLocalString } from '@/app/formatting/dateTexts';
import { TextLink } from '@/design-system/buttons/TextLink';
import { flexStyles } from '@/design-system/style/flexStyles';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import { BearerCard, smallInkOn } from '../bearer/BearerCard';
import { EditBearerModal } from '../bearer/EditBearerModal';
import type { Bearer } from '../public/bearers/Bearer';

export function MyBearerCard({ bearer, onRemove }: { bearer: Bearer; onRemove(): void }) {
  const [isEditing, setIsEditing] = useState(false);
  const { addedOn, edit } = i18n.screens.emv.myBearers.card;
  // The date and the link are small print, while BearerCard picks the ink of the name itself.
  const ink = smallInkOn(bearer.color);

  // The sheet is mounted only while editing, so each opening starts from the bearer as it then is.
  // An invalid date leaves its text empty, but the text still fills the row and keeps the link at
  // the right.
  return (
    <>
      <BearerCard bearer={bearer}>
        <View style={[flexStyles.row, flexStyles.alignCenter, flexStyles.gap12]}>
          <Text variant="label" color={ink} style={flexStyles.flex1}>
            {bearer.addedDate.isValid && `${addedOn} ${toLocalString(bearer.addedDate, DateTime.DATE_FULL)}`}
          </Text>
          <TextLink text={edit} color={ink} onPress={() => setIsEditing(true)} testID="edit-bearer-button" />
        </View>
      </BearerCard>
      {isEditing && <EditBearerModal bearer={bearer} onRemove={onRemove} onClose={() => setIsEditing(false)} />}
    </>
  );
}
