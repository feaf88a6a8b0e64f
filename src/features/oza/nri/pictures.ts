export const IMG_CONSTANTS = {
  dariruzBankLogo: 'oza/AE/mobile/nra/dariruz_bank_logo.png',
  passportIcon: 'oza/AE/mobile/nra/nriPhase2/icons/passport-upload-icon.svg',
  preKycImg: 'oza/AE/mobile/nra/nriPhase2/images/img-prekyc-bank.svg',
  selfieScreenImg: 'oza/AE/mobile/nra/nriPhase2/images/img-selfie-capture.svg',
}
