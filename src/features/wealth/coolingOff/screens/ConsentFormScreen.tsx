import { InfoMessageRow, Loaded, Page, PageFooter, PageHeading, rules, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewList } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_COOLING_CONFIRMATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { getFormattedDate } from '@/core/utils/dates'
import { confirmationOfCooling } from '../state'
import { useCoolingOffPeriod } from '../useCoolingOffPeriod'

export default function ConsentFormScreen({ navigation }: ScreenProps) {
  const t = useTexts('codes.wealthOnboarding')
  const { data: response, fetchCoolingOffInfo, loading, error } = useCoolingOffPeriod(true)
  const form = useForm({ agreed: false }, { agreed: rules.required(t('tickToGoOn')) }, { keeps: false })
  const { send, waiting } = useOrder(confirmationOfCooling, {
    onSuccess: ({ data }) => finishJourney(ROUTE_COOLING_CONFIRMATION, { reference: data?.txnReference }),
  })
  const keep = () => navigation.goBack()

  return (
    <Page title={t('coolingOff.title')}>
      <Loaded
        state={{ response, loading, error, retry: fetchCoolingOffInfo }}
        isEmpty={({ data }) => data?.eligible === false}
        empty={{
          title: t('coolingOff.none'),
          text: t('coolingOff.noneText'),
          action: { label: t('goBack'), onPress: keep },
        }}
      >
        {({ data }) => (
          <>
            <PageHeading heading={t('coolingOff.heading')} intro={t('coolingOff.intro')} />
            <ReviewList
              rows={[
                { label: t('coolingOff.signedOn'), value: data?.signedOn && getFormattedDate(data.signedOn) },
                { label: t('coolingOff.endsOn'), value: data?.endsOn && getFormattedDate(data.endsOn) },
              ]}
            />
            <InfoMessageRow infoMessage={t('coolingOff.warning')} />
            <ConsentLine {...form.choice('agreed')} text={t('coolingOff.consent')} />
            <PageFooter
              secondary={{ label: t('coolingOff.keep'), onPress: keep }}
              action={{ label: t('confirm'), loading: waiting, onPress: form.submit(() => send()) }}
            />
          </>
        )}
      </Loaded>
    </Page>
  )
}
