import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ConfirmPopupBox } from '#/ui/popups/ConfirmPopupBox';
import { PopupModal } from '#/ui/popups/PopupModal';
import { OpacityAnimatedView } from '#/ui/views/OpacityAnimatedView';
import { CodePushProgressTemplate } from './CodePushProgressTemplate';
import { CodePushStatus, codePushUtil } from './codePushUtil';
import { useVersionUpdater } from './useVersionUpdater';

/** Looks for a new version of the app, in the store and over the air. Nobody gets past one that is mandatory. */
export function UpdateOrganizer() {
  const { t } = useTranslation();
  const [isMandatory, setIsMandatory] = useState(false);
  const [isUpdating, setIsUpdating] = useState(false);

  const { showUpdateAlertIfNeed } = useVersionUpdater();
  useEffect(showUpdateAlertIfNeed, [showUpdateAlertIfNeed]);

  useEffect(() => {
    const check = async () => {
      const status = await codePushUtil.checkCodePush();
      if (status === CodePushStatus.Mandatory) setIsMandatory(true);
      if (status === CodePushStatus.Optional) await codePushUtil.silentSyncCodePush();
    };
    // The next start tries again.
    check().catch(() => {});
  }, []);

  return (
    <PopupModal visible={isMandatory} label={t('codepush.title')} isWide={isUpdating}>
      {isUpdating ? (
        <OpacityAnimatedView duration={250} style={styles.progress}>
          <CodePushProgressTemplate onFail={() => setIsUpdating(false)} />
        </OpacityAnimatedView>
      ) : (
        <ConfirmPopupBox
          title={t('codepush.title')}
          description={t('codepush.desc')}
          buttonText={t('codepush.buttonText')}
          onPressConfirm={() => setIsUpdating(true)}
        />
      )}
    </PopupModal>
  );
}

const styles = {
  progress: { flex: 1, width: '100%' },
} as const;
