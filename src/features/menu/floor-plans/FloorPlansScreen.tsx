/*
 * Lists floor plans by group and opens the pressed one in a PDF modal. FloorPlanList loads the
 * groups and hands a description of the pressed file up to the screen. There it is kept as
 * openPlan, which shows the modal and is reported to analytics as a navigation step. Cancelling
 * sets it back to undefined, which is reported as a return to the screen's own address.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/design-system/icons/Icons';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { MenuPageHeading } from '@/design-system/menu/MenuPageHeading';
import type { PdfFile } from '@/design-system/modals/PdfFile';
import { PdfModal } from '@/design-system/modals/PdfModal';
import { QueryView } from '@/design-system/query-view/QueryView';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { lumoraStyles } from '@/design-system/style/placeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v1/i18n';
import { useFloorPlanGroups } from './useFloorPlanGroups';
import { useStateWithNavigationTracking } from './useStateWithNavigationTracking';

type OpenPlan = Required<PdfFile> | undefined;

export function FloorPlansScreen() {
  // The segment is the description without white space: 'Level 1 West' gives 'Level1West'. A
  // closed plan gives undefined and so adds no segment.
  const [openPlan, setOpenPlan] = useStateWithNavigationTracking<OpenPlan>(undefined, (plan) =>
    plan?.description.replace(/\s/g, ''),
  );
  return (
    <ScrollViewScreen contentContainerStyle={styles.page}>
      <FloorPlanList onOpen={setOpenPlan} />
      {openPlan && <PdfModal title={openPlan.description} pdfFile={openPlan} onCancel={() => setOpenPlan(undefined)} />}
    </ScrollViewScreen>
  );
}

/**
 * The React keys are the group's name and, within a group, the url, so each must be unique there;
 * the test ids count from 0 again in each group. A press builds a new object, so it passes the
 * hook's check for an unchanged value even when the same plan is chosen.
 */
function FloorPlanList({ onOpen }: { onOpen: (plan: OpenPlan) => void }) {
  return (
    <QueryView
      query={useFloorPlanGroups()}
      nothing={{ message: i18n.components.floorPlans.noFloorPlans }}
      style={lumoraStyles.cardWithMargin}
    >
      {(groups) =>
        groups.map(({ name, plans }) => (
          <View key={name} style={styles.group}>
            <MenuPageHeading text={name} />
            {plans.map(({ title, url }, index) => (
              <MenuButton
                key={url}
                testID={`floorPlan-${index}`}
                iconLeft={Icons.map}
                label={title}
                onPress={() => onOpen({ description: title, filename: `${title}.pdf`, url })}
              />
            ))}
          </View>
        ))
      }
    </QueryView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: styleConsts.spacing24 },
  group: { marginTop: styleConsts.spacing12 },
});
