import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Base } from '@/core/components/layouts/Base'
import { MessagePage } from '@/core/components/messages/MessagePage'
import { StatusPicture } from '@/core/components/messages/StatusPicture'
import { canGoBack, goBackToPreviousRoute } from '@/core/navigation/navigationService'
import { Boundary } from './Boundary'
import { TapToRefresh } from './TapToRefresh'

function ScreenFailure({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation()
  const back = canGoBack() ? [{ label: t('errors.goBack'), onPress: goBackToPreviousRoute, secondary: true }] : []
  return (
    <Base appbody={false}>
      <MessagePage
        mark={<StatusPicture variant="warning" />}
        title={t('errors.pageNotLoaded')}
        text={t('errors.pleaseTryAgain')}
        actions={[...back, { label: t('errors.tryAgain'), onPress: onRetry }]}
      />
    </Base>
  )
}

const WidgetFailure = ({ onRetry }: { onRetry: () => void }) => <TapToRefresh onTap={onRetry} />

/** The navigators put one around every screen. */
export const ScreenBoundary = ({ children }: { children?: ReactNode }) => (
  <Boundary Instead={ScreenFailure}>{children}</Boundary>
)

/** Around an independent part of a page, such as a widget of the home. An error in it leaves the page intact. */
export const WidgetBoundary = ({ children }: { children?: ReactNode }) => (
  <Boundary Instead={WidgetFailure}>{children}</Boundary>
)
