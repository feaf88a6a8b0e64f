import { getCountryName } from '@/core/utils/countries'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { LabelledSwitch, LineSeparator, ListRow, Page, successFloatingMessage } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_CARD_CONTROL_BLOCK_CONTINENT_LIST,
  ROUTE_CARD_CONTROL_BLOCK_COUNTRY_LIST,
  type ROUTE_CARD_MERCHANT_CONTROL,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { bodyOf, type CardRef } from '../../shared/card'
import { useCardTexts } from '../../shared/hooks'
import { blockedOf, countriesOf } from '../rules'
import { type Blockable, saveCountry, saveMCC } from '../state'
import '../texts'

const section = 'creditCards.cardControl'

type SwitchesProps = { items: readonly Blockable[]; blocked: string[]; onChange: (blocked: string[]) => void }

/** A switch that is on blocks. */
function Switches({ items, blocked, onChange }: SwitchesProps) {
  const text = useCardTexts(section)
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

/** What is to be blocked, and the button that saves it once it differs from what is. */
function useBlocks(order: typeof saveMCC, card: CardRef, items: readonly Blockable[]) {
  const dispatch = useDispatch()
  const text = useCardTexts(section)
  const before = blockedOf(items)
  const [blocked, onChange] = useState(before)
  const { send, waiting } = useOrder(order, {
    onSuccess: () => {
      finishJourney()
      successFloatingMessage(dispatch, text('saved'))
    },
  })
  const disabled = blocked.length === before.length && blocked.every((code) => before.includes(code))
  const action = { label: text('save'), onPress: () => send({ ...bodyOf(card), blocked }), loading: waiting, disabled }
  return { blocked, onChange, action }
}

export function MerchantControl({ route }: ScreenProps<typeof ROUTE_CARD_MERCHANT_CONTROL>) {
  const text = useCardTexts(section)
  const { blockedCategories } = route.params
  const { action, ...choice } = useBlocks(saveMCC, route.params, blockedCategories)
  return (
    <Page title={text('blockMerchantTitleLabel')} intro={text('merchantsIntro')} action={action}>
      <Switches items={blockedCategories} {...choice} />
    </Page>
  )
}

export function SelectContinentBlockList({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_CONTROL_BLOCK_CONTINENT_LIST>) {
  const text = useCardTexts(section)
  const { blockedCountryList } = route.params
  const { action, ...choice } = useBlocks(saveCountry, route.params, countriesOf(blockedCountryList))
  return (
    <Page title={text('blockCountriesTitleLabel')} intro={text('countriesIntro')} action={action}>
      <View>
        {blockedCountryList.map((continent) => (
          <ListRow
            key={continent.code}
            title={text(`names.${continent.code}`, { defaultValue: continent.name })}
            text={text('blockCountriesValueLabel', {
              count: countriesOf([continent]).filter(({ code }) => choice.blocked.includes(code)).length,
            })}
            onPress={() => navigation.navigate(ROUTE_CARD_CONTROL_BLOCK_COUNTRY_LIST, { continent, ...choice })}
          />
        ))}
      </View>
    </Page>
  )
}

export function SelectCountryBlockList({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_CONTROL_BLOCK_COUNTRY_LIST>) {
  const { t } = useTranslation()
  const text = useCardTexts(section)
  const { continent, onChange } = route.params
  const [blocked, setBlocked] = useState(route.params.blocked)
  const change = (codes: string[]) => {
    setBlocked(codes)
    onChange(codes)
  }
  return (
    <Page
      title={text(`names.${continent.code}`, { defaultValue: continent.name })}
      action={{ label: t('kit.continue'), onPress: () => navigation.goBack() }}
    >
      <Switches items={countriesOf([continent])} blocked={blocked} onChange={change} />
    </Page>
  )
}
