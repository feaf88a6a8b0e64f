import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { CheckMark } from '@/core/components/forms/CheckMark'
import { OptionRow } from '@/core/components/forms/OptionRow'
import { GUTTER, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles } from '@/core/theme/theme'
import { formatTimeToAmPm, getFormattedDate } from '@/core/utils/dates'
import './texts'

export type Slot = { timeslotId?: string; casaTimeSlotId?: number; timeslotStart: string; timeslotEnd: string }
/** The bank may omit `slots` for a fully booked day. */
export type SlotDay<Item> = { date: string; slots?: readonly Item[] }
export type Appointment<Item> = { date: string; slot: Item }

/** "8:30 AM - 11:30 AM" */
export const slotLabel = ({ timeslotStart, timeslotEnd }: Slot) =>
  `${formatTimeToAmPm(timeslotStart)} - ${formatTimeToAmPm(timeslotEnd)}`

const identityOf = (slot: Slot) => slot.timeslotId ?? slot.casaTimeSlotId ?? slotLabel(slot)

type Props<Item> = {
  /** An empty `date` holds the slots for which the bank has given no day. */
  days: readonly SlotDay<Item>[]
  value?: Appointment<Item>
  /** Called with undefined when the customer selects another day, so that the chosen slot is always visible. */
  onChange: (appointment: Appointment<Item> | undefined) => void
}

/** The available days, and the free slots of the selected one. */
export function AppointmentSlots<Item extends Slot>({ days: offered, value, onChange }: Props<Item>) {
  const { t } = useTranslation()
  const styles = useStyles()
  const [wanted, setWanted] = useState<string>()
  const days = offered.map(({ date, slots = [] }) => ({ date, slots }))
  const free = days.filter(({ slots }) => slots.length)
  const day = free.find(({ date }) => date === (value?.date ?? wanted)) ?? free[0]
  if (!day) return <Text grey>{t('journey.slots.none')}</Text>

  const selectDay = (date: string) => {
    setWanted(date)
    if (value && value.date !== date) onChange(undefined)
  }

  return (
    <View style={styles.stack}>
      {!!day.date && (
        <Text variant="subtitle2" role="heading">
          {getFormattedDate(day.date, t('journey.slots.dayFormat'))}
        </Text>
      )}
      {days.length > 1 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
          <View role="radiogroup" aria-label={t('journey.slots.day')} style={styles.days}>
            {days.map(({ date, slots }) => {
              const isShown = date === day.date
              return (
                <Touchable
                  key={date}
                  role="radio"
                  aria-checked={isShown}
                  aria-label={getFormattedDate(date, 'dddd D MMMM')}
                  disabled={!slots.length}
                  onPress={() => selectDay(date)}
                  style={[styles.day, isShown && styles.shown, !slots.length && styles.full]}
                >
                  <Text variant="paragraph5" style={isShown && styles.shownText}>
                    {getFormattedDate(date, 'ddd')}
                  </Text>
                  <Text variant="subtitle1" style={isShown && styles.shownText}>
                    {getFormattedDate(date, 'D')}
                  </Text>
                </Touchable>
              )
            })}
          </View>
        </ScrollView>
      )}
      <View role="radiogroup" aria-label={t('journey.slots.time')} style={styles.slots}>
        {day.slots.map((slot, at) => {
          const chosen = value?.date === day.date && identityOf(value.slot) === identityOf(slot)
          return (
            <OptionRow
              key={at}
              testID={`chooseSlot ${at}`}
              chosen={chosen}
              right={<CheckMark round checked={chosen} />}
              onPress={() => onChange({ date: day.date, slot })}
              style={styles.slot}
            >
              <Text variant="subtitle3">
                <Text variant="subtitle3" testID={`fromTime ${at}`}>
                  {formatTimeToAmPm(slot.timeslotStart)}
                </Text>
                {' - '}
                <Text variant="subtitle3" testID={`toTime ${at}`}>
                  {formatTimeToAmPm(slot.timeslotEnd)}
                </Text>
              </Text>
            </OptionRow>
          )
        })}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    stack: { gap: spacing.md },
    strip: { flexGrow: 0, marginHorizontal: -GUTTER },
    days: { flexDirection: 'row', gap: spacing.sm, paddingHorizontal: GUTTER },
    day: {
      minWidth: 56,
      alignItems: 'center',
      padding: spacing.sm,
      borderRadius: radius.md,
      backgroundColor: theme.get('neutral.200'),
    },
    shown: { backgroundColor: theme.get('neutral.900') },
    shownText: { color: theme.get('onPrimary') },
    full: { opacity: 0.4 },
    slots: { gap: spacing.sm },
    slot: { paddingVertical: spacing.md },
  }),
)
