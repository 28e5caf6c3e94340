import { Component, type ReactNode } from 'react';
import { IMLocalized } from '@/i18n/IMLocalized';
import { ScreenFrame } from '@/platform/ScreenFrame';
import { KeptConsultation } from '@/ui/KeptConsultation';
import { LoadingPage } from '@/ui/LoadingPage';

interface Props {
  children: ReactNode;
  /** Stays over a screen that can't be drawn. */
  header?: ReactNode;
}

/** Keeps a record that a screen can't draw from closing the whole app. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  render() {
    const { children, header } = this.props;
    if (!this.state.hasFailed) return children;
    return (
      <LoadingPage
        header={header}
        failure={IMLocalized('txt_screen_failed')}
        reload={() => this.setState({ hasFailed: false })}
      />
    );
  }
}

/** The `screenLayout` of every stack */
export const guarded = ({ children }: { children: ReactNode }) => (
  <ScreenFrame>
    <KeptConsultation>
      <ScreenBoundary>{children}</ScreenBoundary>
    </KeptConsultation>
  </ScreenFrame>
);
