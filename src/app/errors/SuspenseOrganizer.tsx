import { Component, type ErrorInfo, type ReactNode, Suspense } from 'react';
import { type DimensionValue, View } from 'react-native';
import { LoadingAnimation } from '#/ui/loading/LoadingAnimation';
import { ErrorFallbackOrganizer } from './ErrorFallbackOrganizer';
import { errorUtils } from './errorUtils';
import { countFailure, currentAttempt, LoadAttempt } from './loadAttempt';

type Props = {
  children: ReactNode;
  fallback?: ReactNode;
  /** The page's own head fails with the rest, so the error screen brings one, and the way out. */
  isWholePage?: boolean;
  /** How much of its place is on the screen, counted from the top. */
  heightInSight?: DimensionValue;
};

/**
 * Around everything that loads: shows `fallback` while something inside waits, and the error screen
 * when something fails, until it can load again.
 */
export function SuspenseOrganizer({ children, fallback = defaultFallback, ...errorScreen }: Props) {
  return (
    <ErrorBoundary {...errorScreen}>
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
const defaultFallback = <DefaultFallback />;

const RECENTLY = 300_000;
const PAUSE_FOR_EACH_ATTEMPT = 5_000;

type BoundaryProps = Omit<Props, 'fallback'>;

class ErrorBoundary extends Component<BoundaryProps, { hasFailed: boolean; attempt: number }> {
  state = { hasFailed: false, attempt: currentAttempt() };
  attempts: number[] = [];

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    countFailure();
    errorUtils.capture({ error, message: 'caught in ErrorBoundary', stackTrace: componentStack });
  }

  loadAgain = () => {
    this.attempts.push(Date.now());
    this.setState({ hasFailed: false, attempt: currentAttempt() });
  };

  render() {
    const { hasFailed, attempt } = this.state;
    if (!hasFailed) return <LoadAttempt value={attempt}>{this.props.children}</LoadAttempt>;
    // What fails again and again is no lost connection, so the pauses grow.
    const recent = this.attempts.filter((time) => Date.now() - time < RECENTLY);
    return (
      <ErrorFallbackOrganizer
        onLoadAgain={this.loadAgain}
        isWholePage={this.props.isWholePage}
        heightInSight={this.props.heightInSight}
        pauseBeforeLoading={recent.length * PAUSE_FOR_EACH_ATTEMPT}
      />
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
