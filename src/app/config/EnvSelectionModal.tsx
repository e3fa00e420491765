/*
 * Lets a tester choose another server on a full-screen page, which the parent opens through the
 * ref's show. A choice goes to onChangeEnv at once and into the deployment store a second later,
 * which also saves it. The app's root has the store's environment as its key, so a new value there
 * mounts the whole tree anew, this page included.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, Button, Modal, Text, View } from 'react-native';
import {
  type API_URLS,
  DeploymentEnvironment,
  useDeploymentEnvStore,
} from './deploymentEnvironment';

/** Time for the old session to end before everything is mounted anew. */
const SWITCH_AFTER_MS = 1_000;
const LINE = '-'.repeat(31);

const { Development, Staging, Production } = DeploymentEnvironment;

type Props = {
  ref: Ref<{ show: () => void }>;
  /**
   * Called before the store changes. Its result isn't awaited, so what it begins has only
   * SWITCH_AFTER_MS to finish.
   */
  onChangeEnv: (env: DeploymentEnvironment) => unknown;
  urls: typeof API_URLS;
};

/** For testers: internal builds alone show the way here. */
export function EnvSelectionModal({ ref, onChangeEnv, urls }: Props) {
  const [isVisible, setIsVisible] = useState(false);
  const [isSwitching, setIsSwitching] = useState(false);
  // currentUrl is unset until a server has been chosen; the page then lists no addresses.
  const { deploymentEnv, currentUrl, setDeploymentEnv } = useDeploymentEnvStore();
  useImperativeHandle(ref, () => ({ show: () => setIsVisible(true) }), []);

  const choose = (env: DeploymentEnvironment) => {
    // The spinner takes the place of the buttons, so no second server can be chosen while the
    // timer runs.
    setIsSwitching(true);
    onChangeEnv(env);
    setTimeout(() => setDeploymentEnv({ env, envUrls: urls }), SWITCH_AFTER_MS);
  };

  return (
    <Modal
      visible={isVisible}
      animationType="slide"
      presentationStyle="fullScreen"
      onRequestClose={() => setIsVisible(false)}
    >
      <View style={styles.page}>
        <Text>EnvSelectionModal</Text>
        <Button title="Close Modal" onPress={() => setIsVisible(false)} />
        <Text>{LINE}</Text>
        <Text>{`Current Deployment: ${deploymentEnv}`}</Text>
        {Object.entries(currentUrl ?? {}).map(([name, url]) => (
          <Text key={name}>{`${name}: ${url}`}</Text>
        ))}
        <Text>{LINE}</Text>
        {isSwitching ? (
          <ActivityIndicator />
        ) : (
          [Development, Staging, Production].map((env) => (
            <Button key={env} title={env} onPress={() => choose(env)} />
          ))
        )}
      </View>
    </Modal>
  );
}

const styles = {
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
} as const;
