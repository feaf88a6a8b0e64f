import { useState } from 'react'
import { Page, Section } from '@/core/components'
import { Pills } from '@/core/journey/Pills'
import { ROUTE_LOANS_EMI_CALENDAR } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { bankDay, getFormattedDate, readDate } from '@/core/utils/dates'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export default function EMICalendar({ navigation, route }: ScreenProps<typeof ROUTE_LOANS_EMI_CALENDAR>) {
  const lt = useLoanTranslation()
  const { onSelect, date = '', calendarList = [] } = route.params
  const [chosen, setChosen] = useState(date)
  const select = () => {
    onSelect?.(chosen)
    navigation.goBack()
  }
  return (
    <Page
      title={lt('emiCalendar.screenTitle')}
      heading={lt('emiCalendar.title')}
      intro={lt('emiCalendar.subtitle')}
      action={{ label: lt('actions.selectPayment'), onPress: select }}
    >
      {calendarList.map(({ title, data }) => {
        const month = getFormattedDate(title, 'MMM YY')
        const dateOf = (day: number) => bankDay(readDate(title).date(day))
        return (
          <Section key={title} title={month}>
            <Pills
              round
              label={month}
              options={data}
              textOf={String}
              isChosen={(day) => dateOf(day) === chosen}
              onChoose={(day) => setChosen(dateOf(day))}
            />
          </Section>
        )
      })}
    </Page>
  )
}
