import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { LabelledSwitch, LineSeparator, successFloatingMessage } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_CARD_CONTROL } from '@/core/navigation/routeNames'
import { useOrder } from '@/core/state/useOrder'
import { getCountryName } from '@/core/utils/countries'
import { bodyOf, type CardRef } from '../../shared/card'
import { blockedOf } from '../rules'
import { type Blockable, saveMCC } from '../state'

type SwitchesProps = { items: readonly Blockable[]; blocked: string[]; onChange: (blocked: string[]) => void }

/** Switching an entry on blocks it. */
export function Switches({ items, blocked, onChange }: SwitchesProps) {
  const text = useSegmentTexts('productCreditCard.creditCards.cardControl')
  const turn = (codes: string[], isOn: boolean) =>
    onChange([...blocked.filter((code) => !codes.includes(code)), ...(isOn ? codes : [])])
  const all = items.map(({ code }) => code)
  return (
    <View>
      <LabelledSwitch
        label={text('blockAll')}
        isSwitchOn={all.every((code) => blocked.includes(code))}
        handleSwitch={(isOn) => turn(all, isOn)}
      />
      <LineSeparator />
      {items.map(({ code, name }) => (
        <LabelledSwitch
          key={code}
          label={getCountryName(code) ?? text(`names.${code}`, { defaultValue: name })}
          isSwitchOn={blocked.includes(code)}
          handleSwitch={(isOn) => turn([code], isOn)}
        />
      ))}
    </View>
  )
}

/** The blocked entries as selected, and the button that saves a changed selection. */
export function useBlocks(order: typeof saveMCC, card: CardRef, items: readonly Blockable[]) {
  const dispatch = useDispatch()
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.cardControl')
  const before = blockedOf(items)
  const [blocked, onChange] = useState(before)
  const { send, waiting } = useOrder(order, {
    onSuccess: () => {
      finishJourney()
      successFloatingMessage(dispatch, text('saved'))
    },
    lost: { navTo: ROUTE_CARD_CONTROL, btnText: text('pageTitle') },
  })
  const disabled = blocked.length === before.length && blocked.every((code) => before.includes(code))
  const action = {
    label: t('common.save'),
    onPress: () => send({ ...bodyOf(card), blocked }),
    loading: waiting,
    disabled,
  }
  return { blocked, onChange, action }
}
