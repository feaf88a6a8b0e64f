import { useTranslation } from 'react-i18next'
import { ResultPage } from '@/core/components'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { Parties, ReviewList } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import type { ROUTE_CHARITY_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { shareMessage } from '@/core/platform/share'
import { imageMap } from '@/features/beneficiaries/billPayment/landing/imageMap'
import '@/core/journey/texts'

export default function CharitySuccessScreen({ navigation, route }: ScreenProps<typeof ROUTE_CHARITY_SUCCESS>) {
  const { t } = useTranslation()
  const { transferInfo: info = {}, error, errorDetail } = route.params
  const { shareInfo } = info
  if (error || !route.params.transferInfo)
    return (
      <ResultPage
        variant="error"
        title={info.failureMessage ?? t('charity.notGiven')}
        text={errorDetail}
        action={{ label: t('common.back'), onPress: () => navigation.goBack() }}
      />
    )
  return (
    <ReceiptPage
      title={info.thankyouMessage ?? t('charity.thankyouForContribution')}
      text={info.thankyouDetail}
      reference={info.transactionId}
      doneLabel={info.primaryBtnLabel}
      onDone={info.primaryBtnPress ?? (() => finishJourney())}
      secondary={
        !!shareInfo && {
          label: info.secondaryBtnLabel ?? t('journey.result.share'),
          onPress: () => shareMessage(shareInfo),
        }
      }
    >
      <Parties
        from={{
          label: info.fromMessage,
          name: info.fromAmountSentDetails,
          icon: info.fromIcon ?? (info.charity && imageMap('CharityLanding')),
        }}
        to={{ label: info.toMessage, name: info.toSentDetails, icon: info.toIcon ?? imageMap(info.imageCode) }}
      />
      <ReviewList rows={info.extraInfo} />
    </ReceiptPage>
  )
}
