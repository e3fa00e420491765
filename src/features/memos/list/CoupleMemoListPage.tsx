/*
 * Shows memos and time capsule letters as two tabs, which can be changed by title or by swiping.
 * Both controls share one index, held here, and each tab loads its own data.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { EventKey } from '#/app/analytics/eventNames';
import { track } from '#/app/analytics/track';
import { CoupleTimeCapsuleListOrganizer } from '#/features/memos/letters/CoupleTimeCapsuleListOrganizer';
import { SwipedTabs } from '#/ui/pager/SwipedTabs';
import { TabTitles } from '#/ui/pager/TabTitles';
import { LOGOTYPES } from '#/ui/pictures/logotypes';
import { LeavablePage } from '#/ui/views/LeavablePage';
import { MemoListOrganizer } from './MemoListOrganizer';

/**
 * The order must match the children of SwipedTabs, since the same index picks the title, the
 * tracked key and the content.
 */
const TABS = [
  { key: 'memo', title: 'sp0801.memo' },
  { key: 'timeCapsule', title: 'timeCapsule.featureTitle' },
] as const;

/** The couple's keepsake box: its memos, and the letters of its pet. */
export function CoupleMemoListPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [index, setIndex] = useState(0);

  const tab = TABS[index]?.key;
  // Runs for the first tab on mount and again after each change, so returning to a tab counts as
  // another view.
  useEffect(() => {
    if (!tab) return;
    track(EventKey.MEMO_LIST_PAGEVIEW, { tap_type: tab });
  }, [tab]);

  return (
    <LeavablePage title={LOGOTYPES.MEMO} onLeave={() => navigation.goBack()}>
      <TabTitles
        titles={TABS.map(({ title }) => t(title))}
        index={index}
        onTurn={setIndex}
        isDrawn
      />
      <SwipedTabs index={index} onTurn={setIndex}>
        <MemoListOrganizer />
        <CoupleTimeCapsuleListOrganizer />
      </SwipedTabs>
    </LeavablePage>
  );
}
