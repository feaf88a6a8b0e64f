import { translate } from '@/core/i18n/texts'
import { navigate } from '@/core/navigation/navigationService'
import { showMessage } from '@/core/navigation/showMessage'
import type { ApiFailure } from '@/core/state/requestState'
import '@/features/profile/docVault/texts'

/** Shows why a document couldn't be read. The page below still has the photos. */
export const tellUploadError = ({ errorDetails }: ApiFailure) =>
  showMessage(
    { navigate },
    {
      variant: 'warning',
      heading: translate('docVault.uploadError.title'),
      subHeading:
        typeof errorDetails === 'string' && errorDetails ? errorDetails : translate('docVault.uploadError.text'),
      btnText: translate('docVault.uploadError.back'),
    },
  )
