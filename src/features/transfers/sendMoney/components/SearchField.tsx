import { useTranslation } from 'react-i18next'
import { Icon, TextField } from '@/core/components'
import { CloseIcon, SearchIcon } from '@/core/components/icons/drawings'

type Props = { label: string; value: string; onChange: (text: string) => void }

export function SearchField({ label, value, onChange }: Props) {
  const { t } = useTranslation()
  const clearing = value ? { touchable: true, 'aria-label': t('common.clearSearch'), onPress: () => onChange('') } : {}
  return (
    <TextField
      label={label}
      value={value}
      onChangeText={onChange}
      returnKeyType="search"
      autoCorrect={false}
      right={
        <Icon themeVariant="neutral.BlueishGray" {...clearing}>
          {value ? <CloseIcon /> : <SearchIcon />}
        </Icon>
      }
    />
  )
}
