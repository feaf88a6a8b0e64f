export const PICTURES = 'oza/AE/mobile/signatureCapture/'
