import { useState } from 'react'
import { type Action, Button, Loaded, PageFooter, PageHeading, Section } from '@/core/components'
import { PlusIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { useRead } from '@/core/state/useRead'
import { CurrencyItem } from '../../shared/CurrencyItem'
import { currencyList } from '../state'
import type { Currency } from '../types'
import { AddCurrencySheet } from './AddCurrencySheet'

/** The number of currencies on the page. The others are behind "Add new currency". */
const SUGGESTED = 3

type Props = {
  mode: string
  heading: string
  intro: string
  chosen: Currency[]
  onChange: (chosen: Currency[]) => void
  action: Action
}

/** Offers the currencies in which the customer has no investment account yet. */
export function CurrencyChoice({ mode, heading, intro, chosen, onChange, action }: Props) {
  const t = useTexts('codes.wealthOnboarding')
  const [isAdding, setIsAdding] = useState(false)
  const list = useRead(currencyList, { mode }, { skip: !mode })
  const isChosen = ({ code }: Currency) => chosen.some((one) => one.code === code)
  const toggle = (currency: Currency) =>
    onChange(isChosen(currency) ? chosen.filter(({ code }) => code !== currency.code) : [...chosen, currency])
  const add = (currencies: Currency[]) => {
    onChange(currencies)
    setIsAdding(false)
  }

  return (
    <Loaded state={list} empty={t('accountDetails.hasAll')}>
      {(offered) => (
        <>
          <PageHeading heading={heading} intro={intro} />
          <Section gap="sm">
            {offered
              .filter((currency, at) => at < SUGGESTED || isChosen(currency))
              .map((currency) => (
                <CurrencyItem
                  key={currency.code}
                  withBorder
                  boldMiddle
                  currencyCode={currency.code}
                  name={currency.name}
                  selected={isChosen(currency)}
                  onSelect={() => toggle(currency)}
                />
              ))}
          </Section>
          {offered.length > SUGGESTED && (
            <Button link icon={<PlusIcon />} onPress={() => setIsAdding(true)}>
              {t('accountDetails.add_new_currency')}
            </Button>
          )}
          {isAdding && (
            <AddCurrencySheet
              countries={offered}
              listToShow={chosen}
              onPress={add}
              onDismiss={() => setIsAdding(false)}
            />
          )}
          <PageFooter action={{ ...action, disabled: chosen.length === 0 }} />
        </>
      )}
    </Loaded>
  )
}
