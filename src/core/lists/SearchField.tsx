import { useTranslation } from 'react-i18next'
import { CustomTextInput, type CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { CloseIcon, SearchIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'

type Props = CustomTextInputProps & {
  /** Set this if ending the search does more than clear the field. */
  onClear?: () => void
  /** Whether the search can be ended. By default this is so while the field contains text. */
  isActive?: boolean
}

/** The search field of a list, with a control that clears it. */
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
