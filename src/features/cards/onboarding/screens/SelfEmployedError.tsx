import { useState } from 'react'
import { View } from 'react-native'
import { ListRow, Sheet } from '@/core/components'
import { VaultIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { inOrder } from '@/core/utils/masks'
import { CardIllustration } from '../../shared/pictures'
import { useCardSupport, WriteToUs } from '../components/CardOnboardingMessageView'
import { Stopped } from '../components/outcomes'

export default function SelfEmployedError() {
  const text = useSegmentTexts('productCreditCard.cardOnboarding.selfEmployeeError')
  const { phone } = useCardSupport()
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)
  return (
    <Stopped contact name="selfEmployeeError" picture={<CardIllustration sign={<VaultIcon />} />}>
      <View>
        <ListRow icon={<VaultIcon />} title={text('lienCardTitle')} onPress={() => setIsOpen(true)} />
        <WriteToUs />
      </View>
      <Sheet
        visible={isOpen}
        onDismiss={close}
        icon={<VaultIcon />}
        title={text('lienCardTitle')}
        text={text('lienCardDesc', { phone: inOrder(phone) })}
        action={{ label: text('okayBtn'), onPress: close }}
      />
    </Stopped>
  )
}
