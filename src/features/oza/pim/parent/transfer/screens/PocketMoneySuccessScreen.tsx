import { useTranslation } from 'react-i18next'
import { ListRow, Section } from '@/core/components'
import { CalendarIcon, EditIcon, WalletIcon } from '@/core/components/icons/drawings'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { scheduleSummaryOf } from '../scheduleSummaryOf'

/** The next events after the pocket money is scheduled. The last one is about the list of recurring transfers. */
const getScheduleSocketData = (
  text: TextsOf<'codes.oza.pim.parent.schedulePocketMoney.success'>,
  { hasList }: { hasList: boolean },
) =>
  [CalendarIcon, WalletIcon, ...(hasList ? [EditIcon] : [])].map((Drawing, at) => ({
    Drawing,
    description: text(`timeLine.${at + 1}`),
  }))

export default function PocketMoneySuccessScreen({
  route: { params },
}: ScreenProps<typeof ROUTE_PIMPARENT_SCHEDULE_POCKET_MONEY_SUCCESS>) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.pim.parent.schedulePocketMoney.success', { name: params.child.title })
  const hasList = !useEntitlement().isActionRestricted(ActionKeys.GMONEY_TRANSFER_VIEW)
  return (
    <ReceiptPage
      title={text('title')}
      reference={params.transactionRefNo}
      summary={scheduleSummaryOf(t, params)}
      onDone={() => finishJourney()}
    >
      <Section title={text('next')} gap="none">
        {getScheduleSocketData(text, { hasList }).map(({ Drawing, description }) => (
          <ListRow key={description} icon={<Drawing />} title={description} />
        ))}
      </Section>
    </ReceiptPage>
  )
}
