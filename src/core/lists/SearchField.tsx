import { useTranslation } from 'react-i18next'
import { Icon, TextField } from '@/core/components'
import { CloseIcon, SearchIcon } from '@/core/components/icons/drawings'

type Props = { label: string; value: string; onChangeText: (text: string) => void }

/** The search over a list of a page, with a control that empties it. */
export function SearchField(field: Props) {
  const { t } = useTranslation()
  return (
    <TextField
      {...field}
      returnKeyType="search"
      autoCorrect={false}
      right={
        field.value ? (
          <Icon touchable aria-label={t('common.clearSearch')} onPress={() => field.onChangeText('')}>
            <CloseIcon />
          </Icon>
        ) : (
          <Icon themeVariant="neutral.BlueishGray">
            <SearchIcon />
          </Icon>
        )
      }
    />
  )
}
