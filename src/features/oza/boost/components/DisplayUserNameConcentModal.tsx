import { useTranslation } from 'react-i18next'
import { InfoMessageRow, RadioField, Sheet } from '@/core/components'
import { UserIcon } from '@/core/components/icons/drawings'

type Props = {
  /** Null until the customer has chosen. */
  agree: boolean | null
  onToggle: (agree: boolean) => void
  onClickFooter: () => void
  onDismiss: () => void
  loading?: boolean
}

/** Asks whether the other members may see the customer's name. */
export function DisplayUserNameConcentModal({ agree, onToggle, onClickFooter, onDismiss, loading }: Props) {
  const { t } = useTranslation()
  return (
    <Sheet
      visible
      onDismiss={onDismiss}
      icon={<UserIcon />}
      title={t('codes.oza.boost.groupCreation.tnc')}
      action={{
        label: t('codes.oza.boost.groupCreation.footerSecondary'),
        onPress: onClickFooter,
        disabled: agree === null,
        loading,
      }}
    >
      <RadioField
        value={agree}
        onChange={onToggle}
        options={[
          {
            value: true,
            label: t('codes.oza.boost.groupCreation.tncAgreeYes'),
            text: t('codes.oza.boost.groupCreation.tncAgree'),
          },
          {
            value: false,
            label: t('codes.oza.boost.groupCreation.tncNotAgreeNo'),
            text: t('codes.oza.boost.groupCreation.tncNotAgree'),
          },
        ]}
      />
      <InfoMessageRow infoMessage={t('codes.oza.boost.groupCreation.info')} />
    </Sheet>
  )
}
