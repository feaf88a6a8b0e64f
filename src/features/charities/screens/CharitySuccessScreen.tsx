import { useTranslation } from 'react-i18next'
import { ListRow, Permission, ResultPage } from '@/core/components'
import { LocationIcon } from '@/core/components/icons/drawings'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { Parties } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import type { ROUTE_CHARITY_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { imageMap } from '@/features/bills/imageMap'

export default function CharitySuccessScreen({ navigation, route }: ScreenProps<typeof ROUTE_CHARITY_SUCCESS>) {
  const { t } = useTranslation()
  const { transferInfo: info = {}, error, errorDetail } = route.params
  const { extraInfo } = info
  if (error || !route.params.transferInfo)
    return (
      <ResultPage
        variant="error"
        title={t('charity.notGiven')}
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
    >
      <Parties
        from={
          info.charity
            ? { label: info.fromMessage, name: info.fromAmountSentDetails, icon: imageMap('CharityLanding') }
            : undefined
        }
        to={{ label: info.toMessage, name: info.toSentDetails, icon: imageMap(info.imageCode) }}
      />
      {extraInfo && (
        <Permission restrictKeys={extraInfo.restrictKeys}>
          <ListRow
            icon={<LocationIcon />}
            title={extraInfo.info}
            text={extraInfo.details}
            onPress={extraInfo.onSelect}
          />
        </Permission>
      )}
    </ReceiptPage>
  )
}
