import { Capriola_400Regular } from '@expo-google-fonts/capriola/400Regular';
import { Fredoka_700Bold } from '@expo-google-fonts/fredoka/700Bold';
import { JosefinSans_300Light } from '@expo-google-fonts/josefin-sans/300Light';
import { JosefinSans_400Regular } from '@expo-google-fonts/josefin-sans/400Regular';
import { JosefinSans_600SemiBold } from '@expo-google-fonts/josefin-sans/600SemiBold';
import { JosefinSans_700Bold } from '@expo-google-fonts/josefin-sans/700Bold';
import { WorkSans_400Regular } from '@expo-google-fonts/work-sans/400Regular';
import { WorkSans_500Medium } from '@expo-google-fonts/work-sans/500Medium';
import { WorkSans_600SemiBold } from '@expo-google-fonts/work-sans/600SemiBold';
import { WorkSans_700Bold } from '@expo-google-fonts/work-sans/700Bold';
import { WorkSans_800ExtraBold } from '@expo-google-fonts/work-sans/800ExtraBold';
import { WorkSans_900Black } from '@expo-google-fonts/work-sans/900Black';

/** One file for each face, under the name that Android knows it by. */
export const FONT_FILES = {
  'Capriola-Regular': Capriola_400Regular,
  'JosefinSans-Light': JosefinSans_300Light,
  'JosefinSans-Regular': JosefinSans_400Regular,
  'JosefinSans-SemiBold': JosefinSans_600SemiBold,
  'JosefinSans-Bold': JosefinSans_700Bold,
  'WorkSans-Regular': WorkSans_400Regular,
  'WorkSans-Medium': WorkSans_500Medium,
  'WorkSans-SemiBold': WorkSans_600SemiBold,
  'WorkSans-Bold': WorkSans_700Bold,
  'WorkSans-ExtraBold': WorkSans_800ExtraBold,
  'WorkSans-Black': WorkSans_900Black,
  // The brand's display face is not free to share: this one stands in for it.
  'Mikela-Bold': Fredoka_700Bold,
};
