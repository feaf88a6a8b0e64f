import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ContactUs, ContactUsTypes, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { PageHeader } from '@/core/components/layouts/Page'
import { translate } from '@/core/i18n/texts'
import { Reference } from '@/core/journey/ReceiptPage'
import { backToDashboard, finishJourney, goBackToPreviousRoute } from '@/core/navigation/navigationService'
import { ROUTE_REWARDS_ORVANA_STATEMENT } from '@/core/navigation/routeNames'
import type { Redemption } from './types'

/** For a lost redemption: the statement shows whether the points were spent. */
export const lookInStatement = () =>
  ({ navTo: ROUTE_REWARDS_ORVANA_STATEMENT, btnText: translate('productRewards.seeStatement') }) as const

type ResultProps = { title: string; text?: ReactNode; button: string; children?: ReactNode }

/** The result of a successful redemption. If it isn't complete yet, the page shows the bank's contacts. */
export function Redeemed({ data, button, children, ...words }: ResultProps & { data: Redemption }) {
  const { t } = useTranslation()
  const isPending = data.transactionComplete === false
  useBackKey(backToDashboard)
  return (
    <ResultPage
      {...words}
      variant={isPending ? 'inProgress' : 'success'}
      action={{ label: button, onPress: backToDashboard }}
    >
      {children}
      {!!data.referenceNo && (
        <Reference reference={data.referenceNo} label={t('productRewards.skywards.successPage.transactionIdLabel')} />
      )}
      {isPending && <ContactUs type={ContactUsTypes.SEGMENTED} />}
    </ResultPage>
  )
}

type FailureProps = ResultProps & {
  /** Adds a header with a back arrow. */
  pageTitle?: string
  /** Set if the review is still open below and the customer may retry. */
  canRetry?: boolean
}

/** A redemption that has failed. */
export function NotRedeemed({ button, pageTitle, canRetry, ...page }: FailureProps) {
  const leave = { label: button, onPress: () => finishJourney() }
  const retry = { label: translate('common.tryAgain'), onPress: goBackToPreviousRoute }
  return (
    <ResultPage
      {...page}
      variant="error"
      header={pageTitle === undefined ? null : <PageHeader title={pageTitle} />}
      action={canRetry ? retry : leave}
      secondary={canRetry && leave}
    />
  )
}
