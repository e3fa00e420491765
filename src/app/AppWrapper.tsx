import { App } from './App';
import { useDeploymentEnvStore } from './config/deploymentEnvironment';

/** Another server means another app: everything is mounted anew. */
export function AppWrapper() {
  const deploymentEnv = useDeploymentEnvStore((state) => state.deploymentEnv);
  return <App key={deploymentEnv} />;
}
