import { translate } from '@/core/i18n/texts'
import { navigate } from '@/core/navigation/navigationService'
import { showMessage } from '@/core/navigation/showMessage'

/** For what only adds to an update that isn't submitted yet: sending it again does no harm, and the answers stay. */
export const tellNotSent = () =>
  showMessage(
    { navigate },
    {
      variant: 'warning',
      heading: translate('codes.oza.shared.errors.generic.errorMessage'),
      subHeading: translate('codes.oza.shared.errors.generic.errorDetails'),
      btnText: translate('common.back'),
    },
  )
