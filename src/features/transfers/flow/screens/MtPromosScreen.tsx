import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Button, ListPage } from '@/core/components'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { PromoCard } from '../components/promos'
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
      row={(promo) => (
        <PromoCard
          promo={promo}
          control={
            <Button primary small about={promo.code} onPress={() => apply(promo)}>
              {t('moneyTransfer.account.promoCode.apply')}
            </Button>
          }
        />
      )}
    />
  )
}
