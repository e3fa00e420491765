import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { LoadingAnimation } from '#/ui/loading/LoadingAnimation';
import { SwipedTabs } from '#/ui/pager/SwipedTabs';
import { TabTitles } from '#/ui/pager/TabTitles';
import { PopupView } from '#/ui/popups/PopupView';
import { BackgroundImageView } from '#/ui/views/BackgroundImageView';
import { ItemStorageHeaderOrganizer } from './ItemStorageHeaderOrganizer';
import { UnusedItemStorageOrganizer } from './UnusedItemStorageOrganizer';
import { UsedItemStorageOrganizer } from './UsedItemStorageOrganizer';
import { useTickets } from './useTickets';

/** The couple's item bag. */
export function ItemStoragePage() {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  const tickets = useTickets();
  return (
    <>
      <BackgroundImageView edges={['top', 'left', 'right']}>
        <ItemStorageHeaderOrganizer />
        <TabTitles
          titles={[t('item.beforeUse'), t('item.afterUse_other')]}
          index={index}
          onTurn={setIndex}
          textSize="body1"
        />
        <SwipedTabs index={index} onTurn={setIndex}>
          <UnusedItemStorageOrganizer isFocused={index === 0} tickets={tickets} />
          <UsedItemStorageOrganizer isFocused={index === 1} />
        </SwipedTabs>
      </BackgroundImageView>
      <PopupView visible={tickets.isKeptWaiting} label={t('reward.newsLoading')}>
        <LoadingAnimation />
      </PopupView>
    </>
  );
}
