import { InfoMessageRow, ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import type { ROUTE_BOOST_JOIN_GROUP_ERROR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { formatNumber } from '@/core/utils/amounts'
import { joinErrorOf } from '../joinErrors'
import { useBoostConfig } from '../useBoostConfig'

export default function JoinErrorScreen({ route }: ScreenProps<typeof ROUTE_BOOST_JOIN_GROUP_ERROR>) {
  const errorText = useTexts('codes.oza.boost.joinError')
  const { membersInGroup, amountAllowedPerGroup, groupExpiryInDays, maxInterestRate } = useBoostConfig()
  const mayCreate = !useEntitlement().isActionRestricted(ActionKeys.OZA_BOOST_GROUP_CREATION)
  const { message, isLong, footer, next } = joinErrorOf(route.params?.errorType, mayCreate)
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
      {isLong && mayCreate && <InfoMessageRow infoMessage={text(`${message}.des2`)} />}
    </ResultPage>
  )
}
