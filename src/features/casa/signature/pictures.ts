/**
 * Path prefix for this journey's pictures; callers append folder and name.
 */
export const SIGNATURE_PICTURES = 'oza/AE/mobile/signatureCapture/'
