import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Icon, Sheet } from '@/core/components'
import { MessageStrip } from '@/core/components/banners/MessageStrip'
import { DeleteIcon } from '@/core/components/icons/drawings'

type Props = { srcCurrency?: string; destCurrency: string; onRemove: () => void }

/** Shows that a deal's rate is used. The deal can be removed after a confirmation. */
export function FxDealBanner({ srcCurrency, destCurrency, onRemove }: Props) {
  const { t } = useTranslation()
  const [isConfirming, setIsConfirming] = useState(false)
  const close = () => setIsConfirming(false)
  const remove = () => {
    close()
    onRemove()
  }
  return (
    <>
      <MessageStrip
        message={t('moneyTransfer.review.banner.meesage', { srcCurrency, destCurrency })}
        end={
          <Icon touchable aria-label={t('moneyTransfer.review.banner.remove')} onPress={() => setIsConfirming(true)}>
            <DeleteIcon />
          </Icon>
        }
      />
      <Sheet
        visible={isConfirming}
        onDismiss={close}
        title={t('moneyTransfer.review.banner.modal.title')}
        text={t('moneyTransfer.review.banner.modal.desc')}
        secondary={{ label: t('moneyTransfer.review.banner.modal.secBtn'), onPress: close }}
        action={{ label: t('moneyTransfer.review.banner.modal.primBtn'), onPress: remove }}
      />
    </>
  )
}
