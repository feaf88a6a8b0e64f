import { Component, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { recordFailure } from '@/core/analytics/providers/firebase'
import { Base } from '@/core/components/layouts/Base'
import { MessagePage } from '@/core/components/messages/MessagePage'
import { StatusBadge } from '@/core/components/messages/StatusBadge'
import { canGoBack, goBackToPreviousRoute } from '@/core/navigation/navigationService'
import { TapToRefresh } from './TapToRefresh'

type Props = { children?: ReactNode; Instead: (props: { onRetry: () => void }) => ReactNode }

/** Keeps a failure to draw its children to itself, reports it and shows `Instead`. */
class Boundary extends Component<Props, { failed: boolean }> {
  state = { failed: false }

  static getDerivedStateFromError = () => ({ failed: true })

  componentDidCatch(error: unknown) {
    recordFailure(error instanceof Error ? error.message : String(error)).catch(() => undefined)
  }

  render() {
    const { children, Instead } = this.props
    return this.state.failed ? <Instead onRetry={() => this.setState({ failed: false })} /> : children
  }
}

function ScreenFailure({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation()
  const back = canGoBack() ? [{ label: t('errors.goBack'), onPress: goBackToPreviousRoute, secondary: true }] : []
  return (
    <Base appbody={false}>
      <MessagePage
        mark={<StatusBadge variant="warning" size="xl" />}
        title={t('errors.pageNotLoaded')}
        text={t('errors.pleaseTryAgain')}
        actions={[...back, { label: t('errors.tryAgain'), onPress: onRetry }]}
      />
    </Base>
  )
}

const WidgetFailure = ({ onRetry }: { onRetry: () => void }) => <TapToRefresh onTap={onRetry} />

/** The navigators put every screen into one. */
export const ScreenBoundary = ({ children }: { children?: ReactNode }) => (
  <Boundary Instead={ScreenFailure}>{children}</Boundary>
)

/** Around a part of a page that stands by itself, such as a widget of the home: when it fails the page stays. */
export const WidgetBoundary = ({ children }: { children?: ReactNode }) => (
  <Boundary Instead={WidgetFailure}>{children}</Boundary>
)
