import { Component, type ErrorInfo, type ReactNode, Suspense } from 'react';
import { View } from 'react-native';
import { LoadingAnimation } from '../../ui/loading/LoadingAnimation';
import { ErrorFallbackOrganizer } from './ErrorFallbackOrganizer';
import { errorUtils } from './errorUtils';

type Props = { children: ReactNode; fallback?: ReactNode };

/**
 * Around everything that loads: shows `fallback` while something inside waits, and the error screen
 * when something fails, until it can load again.
 */
export function SuspenseOrganizer({ children, fallback = <DefaultFallback /> }: Props) {
  return (
    <ErrorBoundary>
      <Suspense fallback={fallback}>{children}</Suspense>
    </ErrorBoundary>
  );
}

function DefaultFallback() {
  return (
    <View style={styles.fallback}>
      <LoadingAnimation />
    </View>
  );
}

SuspenseOrganizer.DefaultFallback = DefaultFallback;

class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };
  hasLoadedAgain = false;

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    errorUtils.capture({ error, message: 'caught in ErrorBoundary', stackTrace: componentStack });
  }

  loadAgain = () => {
    this.hasLoadedAgain = true;
    this.setState({ hasFailed: false });
  };

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <ErrorFallbackOrganizer loadAgain={this.loadAgain} hasLoadedAgain={this.hasLoadedAgain} />
    );
  }
}

const styles = {
  fallback: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
} as const;
