import { InfoMessageRow, ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_BOOST_JOIN_GROUP_ERROR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { formatNumber } from '@/core/utils/amounts'
import { joinErrorOf } from '../joinErrors'
import { useBoostConfig } from '../useBoostConfig'

export default function JoinErrorScreen({ route }: ScreenProps<typeof ROUTE_BOOST_JOIN_GROUP_ERROR>) {
  const errorText = useTexts('codes.oza.boost.joinError')
  const { membersInGroup, amountAllowedPerGroup, groupExpiryInDays, maxInterestRate } = useBoostConfig()
  const { message, isLong, footer, next } = joinErrorOf(route.params?.errorType)
  const values = {
    membersInGroup,
    count: groupExpiryInDays,
    maxInterestRate,
    amountAllowedPerGroup: formatNumber(amountAllowedPerGroup),
  }
  const text = (name: string) => errorText(name, { ...values, defaultValue: '' })
  return (
    <ResultPage
      variant="warning"
      header={<PageHeader title={text('header')} />}
      title={isLong ? `${text(`${message}.main1`)} ${text(`${message}.main2`)}` : text(message)}
      text={isLong && text(`${message}.des1`)}
      action={{ label: text(footer), onPress: () => finishJourney(next) }}
    >
      {isLong && <InfoMessageRow infoMessage={text(`${message}.des2`)} />}
    </ResultPage>
  )
}
