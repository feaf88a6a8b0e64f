import { useTranslation } from 'react-i18next'
import { CustomTextInput, type CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { CloseIcon, SearchIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'

type Props = CustomTextInputProps & {
  /** Where ending the search is more than emptying the field. */
  onClear?: () => void
  /** Whether it can be ended; while it holds a text, when left out. */
  isActive?: boolean
}

/** The search over a list, with a control that empties it. */
export function SearchField({ onClear, isActive, ...field }: Props) {
  const { t } = useTranslation()
  return (
    <CustomTextInput
      returnKeyType="search"
      autoCorrect={false}
      {...field}
      leftIcon={
        <Icon themeVariant="neutral.BlueishGray">
          <SearchIcon />
        </Icon>
      }
      right={
        (isActive ?? Boolean(field.value)) && (
          <Icon
            touchable
            aria-label={t('common.clearSearch')}
            themeVariant="neutral.BlueishGray"
            onPress={onClear ?? (() => field.onChangeText?.(''))}
          >
            <CloseIcon />
          </Icon>
        )
      }
    />
  )
}
