import { useTranslation } from 'react-i18next'
import { ChevronForwardIcon, CloseIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { CHIP_SIZE, ICON_SIZE } from '@/core/components/icons/sizes'

type Props = { dismissable?: boolean; onPress?: () => void }

/** The icon at the end of a card: a cross that closes the card, or an arrow. */
export function ActionIcon({ dismissable, onPress }: Props) {
  const { t } = useTranslation()
  const chip = { chip: true, chipSize: CHIP_SIZE.XXS, colour: '#696b6c' }
  return dismissable ? (
    <Icon {...chip} touchable size={ICON_SIZE.XS} bgcolour="#f6f7f7" onPress={onPress} aria-label={t('common.close')}>
      <CloseIcon />
    </Icon>
  ) : (
    <Icon {...chip} size={ICON_SIZE.S} bgcolour="transparent">
      <ChevronForwardIcon />
    </Icon>
  )
}
