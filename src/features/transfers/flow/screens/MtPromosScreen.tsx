import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Button, Link, ListPage, OutlinedCard, Text } from '@/core/components'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getPromoProps } from '../components/promos'
import { clearPromo, fetchPromos, selectPromo } from '../state'
import type { PromoCode } from '../types'
import { useTransferSelections } from '../useTransferSelections'

export default function MtPromosScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { qrCountryCode: countryCode, backToTransfers } = useTransferSelections()
  const list = useRead(fetchPromos, { countryCode })
  const apply = (promo: PromoCode) => {
    dispatch(clearPromo())
    dispatch(selectPromo(promo))
    navigation.goBack()
  }
  return (
    <ListPage
      cards
      title={t('moneyTransfer.account.promoCode.header')}
      onExit={backToTransfers}
      state={list}
      failed={{
        title: t('moneyTransfer.amountSelection.apiError.title'),
        text: t('moneyTransfer.amountSelection.apiError.subtitle'),
      }}
      empty={{
        title: t('moneyTransfer.account.promoCode.noPromo.title'),
        text: t('moneyTransfer.account.promoCode.noPromo.subtitle'),
      }}
      row={(promo) => <PromoCard data={promo} onSelect={apply} />}
    />
  )
}

function PromoCard({ data, onSelect }: { data: PromoCode; onSelect: (promo: PromoCode) => void }) {
  const { t } = useTranslation()
  const [showsTerms, setShowsTerms] = useState(false)
  const { code, description, termsConditions } = getPromoProps(data)
  return (
    <OutlinedCard
      head={
        <>
          <Text variant="subtitle2Bold">{code}</Text>
          <Text grey>{description}</Text>
        </>
      }
      control={
        <Button primary small onPress={() => onSelect(data)}>
          {t('moneyTransfer.account.promoCode.apply')}
        </Button>
      }
    >
      <Link
        text={t('moneyTransfer.account.promoCode.readAll') + t('lable.tnc').toLowerCase()}
        onPress={() => setShowsTerms(true)}
      />
      <GotItInfoSheet
        showModel={showsTerms}
        title={t('lable.tnc')}
        content={termsConditions}
        onDismiss={() => setShowsTerms(false)}
      />
    </OutlinedCard>
  )
}
