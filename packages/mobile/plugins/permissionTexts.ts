/** The explanations that iOS shows when it asks for a permission. */
export const permissionTexts = {
  en: {
    NSCameraUsageDescription: 'Take a photo to send it to your professional.',
    NSMicrophoneUsageDescription: 'Record a voice message for our customer service.',
    NSPhotoLibraryAddUsageDescription: 'Save a document or picture to your photos.',
    NSPhotoLibraryUsageDescription: 'Choose a photo to send it to your professional.',
    NSUserTrackingUsageDescription:
      'Your answer helps us learn which of our ads are useful, so that we show you fewer of them.',
  },
  fr: {
    NSCameraUsageDescription: 'Prenez une photo pour l’envoyer à votre professionnel.',
    NSMicrophoneUsageDescription: 'Enregistrez un message vocal pour notre service client.',
    NSPhotoLibraryAddUsageDescription: 'Enregistrez un document ou une image dans vos photos.',
    NSPhotoLibraryUsageDescription: 'Choisissez une photo à envoyer à votre professionnel.',
    NSUserTrackingUsageDescription:
      'Votre réponse nous aide à savoir quelles publicités sont utiles, pour vous en montrer moins.',
  },
};
