/*
 * Tries the journey fields that need state of their own: numbers, lists, dates and appointments,
 * followed by an agreement, a menu, a sheet and some notices. Each field is controlled by one
 * state value in the component, and those without a sample value start empty or undefined. Days
 * are passed around as strings made by inDays, and one weekend rule closes days in the calendar
 * and empties them in the appointment list.
 */
import { useState } from 'react'
import { Button } from '@/core/components/buttons/Button'
import { SettingsIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { IllustratedMessage, InlineErrorState, SuccessHeader } from '@/core/components/older/messages/notices'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { OverlayActionMenu } from '@/core/components/sheets/OverlayActionMenu'
import { Agreement } from '@/core/journey/Agreement'
import { type Appointment, AppointmentSlots, type Slot } from '@/core/journey/AppointmentSlots'
import { DayCalendar } from '@/core/journey/calendars'
import { CardNumberField, IbanField } from '@/core/journey/numberFields'
import { PeriodStrip } from '@/core/journey/PeriodSheet'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { CountryField } from '@/core/lists/CountryField'
import type { Country } from '@/core/lists/countries'
import { PickField } from '@/core/lists/PickList'
import { inDays, readDate } from '@/core/utils/dates'
import { Group, say } from '../Group'

/**
 * In the Sunday-first numbering of day(), 0 is Sunday and 6 is Saturday.
 */
const isWeekend = (day: string) => [0, 6].includes(readDate(day).day())
/**
 * The same array is shared by all working days below, so it must not be changed in place. The
 * slots touch: 11:30 ends the first and starts the second.
 */
const slots = [
  { timeslotStart: '08:30', timeslotEnd: '11:30' },
  { timeslotStart: '11:30', timeslotEnd: '14:30' },
]
/**
 * Weekend days stay in the list with no slots instead of being left out, so seven days in a row
 * give five with slots and two without. The dates are computed once, when the module loads, unlike
 * those in the component. Note that map also passes the index, which a second parameter of inDays
 * would receive.
 */
const days = [1, 2, 3, 4, 5, 6, 7].map(inDays).map((date) => ({ date, slots: isWeekend(date) ? [] : slots }))

export default function JourneyFields() {
  const [iban, setIban] = useState('')
  const [card, setCard] = useState('')
  const [country, setCountry] = useState<Country>()
  // Holds the chosen text itself. The items are plain strings, which is why String can serve for
  // both titleOf and fromText.
  const [job, setJob] = useState<string>()
  // Both ends lie before inDays(0), the max given to the strip. The calendar below starts at
  // inDays(1), so the two ranges do not overlap.
  const [period, setPeriod] = useState({ from: inDays(-16), to: inDays(-3) })
  const [day, setDay] = useState<string>()
  const [appointment, setAppointment] = useState<Appointment<Slot>>()
  // One value for both overlays, so the menu and the sheet can't be open together; undefined means
  // neither is.
  const [open, setOpen] = useState<'menu' | 'info'>()
  // Also given to the error notice as its retry, where it changes nothing as long as no overlay is
  // open.
  const close = () => setOpen(undefined)
  // The double asterisks are passed on as they are to the agreement sections. The info sheet gets
  // the text with all asterisks removed, so "**once a month**" becomes "once a month".
  const rule = say('Fees are taken **once a month** from your account.', 'تُخصم الرسوم من حسابك **مرة كل شهر**.')
  // The two overlays are driven differently: the menu is mounted only while open, whereas the info
  // sheet stays mounted and follows showModel.
  return (
    <>
      <Group title="Numbers and lists" gap={8}>
        <IbanField country="AE" value={iban} onChangeText={setIban} />
        <CardNumberField value={card} onChangeText={setCard} />
        <CountryField label={say('Country', 'الدولة')} taken={['AL']} value={country} onChange={setCountry} />
        <PickField
          label={say('Profession', 'المهنة')}
          items={[say('Engineer', 'مهندس'), say('Teacher', 'معلم')]}
          titleOf={String}
          fromText={String}
          value={job}
          onChange={setJob}
        />
      </Group>
      <Group title="Days and times">
        <PeriodStrip value={period} onChange={setPeriod} max={inDays(0)} />
        <DayCalendar value={day} onChange={setDay} min={inDays(1)} max={inDays(90)} isClosed={isWeekend} />
        <AppointmentSlots days={days} value={appointment} onChange={setAppointment} />
      </Group>
      <Group title="Agreement">
        <Agreement
          sections={[
            { id: 1, title: say('Fees', 'الرسوم'), content: rule },
            {
              id: 2,
              title: say('How either party may end this agreement', 'كيفية إنهاء هذه الاتفاقية من أي من الطرفين'),
              content: rule,
            },
          ]}
        />
      </Group>
      <Group title="Menu and sheets" gap={8}>
        <Button transparent onPress={() => setOpen('menu')}>
          OverlayActionMenu
        </Button>
        <Button transparent onPress={() => setOpen('info')}>
          GotItInfoSheet
        </Button>
        {open === 'menu' && (
          <OverlayActionMenu
            data={[
              {
                title: say('Settings', 'الإعدادات'),
                icon: (
                  <Icon>
                    <SettingsIcon />
                  </Icon>
                ),
              },
              { title: say('View all requests', 'عرض كل الطلبات') },
            ]}
            onItemSelected={close}
            onDismiss={close}
          />
        )}
        <GotItInfoSheet
          showModel={open === 'info'}
          title={say('Fees', 'الرسوم')}
          content={rule.replaceAll('*', '')}
          onDismiss={close}
        />
      </Group>
      <Group title="Notices and pictures">
        <InlineErrorState onRetry={close} />
        <IllustratedMessage
          title={say('No promo codes', 'لا توجد رموز ترويجية')}
          subtitle={say('Look again soon.', 'تحقق مجددًا قريبًا.')}
        />
        <SuccessHeader successHeader={say('You are registered', 'تم تسجيلك')} />
        <SegmentPicture path="cards/onboarding/illustrations/{segment}/delivery-card.svg" />
      </Group>
    </>
  )
}
