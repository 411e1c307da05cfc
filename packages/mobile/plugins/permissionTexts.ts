/** iOS shows these when it asks for a permission. Apple refuses texts that don't say what the data is used for. */
export const permissionTexts = {
  en: {
    NSCameraUsageDescription: 'Take a photo to send it to your professional.',
    NSMicrophoneUsageDescription: 'Record a voice message for our customer service.',
    NSPhotoLibraryAddUsageDescription: 'Save a document or picture to your photos.',
    NSPhotoLibraryUsageDescription: 'Choose a photo to send it to your professional.',
    NSUserTrackingUsageDescription: 'Used to measure which of our ads bring customers to the app.',
  },
  fr: {
    NSCameraUsageDescription: 'Prenez une photo pour l’envoyer à votre professionnel.',
    NSMicrophoneUsageDescription: 'Enregistrez un message vocal pour notre service client.',
    NSPhotoLibraryAddUsageDescription: 'Enregistrez un document ou une image dans vos photos.',
    NSPhotoLibraryUsageDescription: 'Choisissez une photo à envoyer à votre professionnel.',
    NSUserTrackingUsageDescription:
      'Sert à mesurer quelles publicités amènent des clients sur notre application.',
  },
};
