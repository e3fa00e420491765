import { useRef } from 'react';
import { API_URLS } from '#/app/config/deploymentEnvironment';
import { EnvSelectionModal } from '#/app/config/EnvSelectionModal';
import { appUtil } from '#/app/session/appUtil';
import { Button } from '#/ui/buttons/Button';

/** Lets testers talk to another server. */
export function EnvironmentButton() {
  const modal = useRef<{ show: () => void }>(null);
  return (
    <>
      <Button title="테스트용 접속 URL 변경" onPress={() => modal.current?.show()} />
      <EnvSelectionModal ref={modal} urls={API_URLS} onChangeEnv={appUtil.cleanup} />
    </>
  );
}
