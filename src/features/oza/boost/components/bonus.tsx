import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { Icon, InfoMessageRow, OutlinedCard, Sheet, Text, TextBold } from '@/core/components'
import { GiftIcon, InfoIcon } from '@/core/components/icons/drawings'
import { formatNumber } from '@/core/utils/amounts'

export function BoostBonusBanner({ onToggleBonusModal }: { onToggleBonusModal: () => void }) {
  const { t } = useTranslation()
  return (
    <OutlinedCard row onPress={onToggleBonusModal}>
      <Icon chip>
        <GiftIcon />
      </Icon>
      <Text style={styles.words}>{t('codes.oza.boost.groupCreation.bonusModal.banner')}</Text>
      <Icon themeVariant="neutral.BlueishGray">
        <InfoIcon />
      </Icon>
    </OutlinedCard>
  )
}

type Props = { isVisible: boolean; onToggleBonusModal: () => void; firstTransferAmount: number }

export function BoostBonusModal({ isVisible, onToggleBonusModal, firstTransferAmount }: Props) {
  const { t } = useTranslation()
  return (
    <Sheet
      visible={isVisible}
      onDismiss={onToggleBonusModal}
      icon={<GiftIcon />}
      title={t('codes.oza.boost.groupCreation.bonusModal.title')}
      text={t('codes.oza.boost.groupCreation.bonusModal.des')}
      action={{ label: t('codes.oza.boost.groupCreation.bonusModal.footer'), onPress: onToggleBonusModal }}
    >
      {(
        [
          'codes.oza.boost.groupCreation.bonusModal.desA',
          'codes.oza.boost.groupCreation.bonusModal.desB',
          'codes.oza.boost.groupCreation.bonusModal.desC',
        ] as const
      ).map((line) => (
        <TextBold key={line} variant="paragraph4" boldVariant="caption1" text={t(line)} />
      ))}
      <InfoMessageRow
        infoMessage={t('codes.oza.boost.groupCreation.bonusModal.info', {
          minAmountTransferFirstTime: formatNumber(firstTransferAmount),
        })}
      />
    </Sheet>
  )
}

const styles = StyleSheet.create({ words: { flex: 1 } })
