import { View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { ICON_BUTTON_COLORS_BY_TYPE } from '@/ui/buttons/iconButtonConfig';
import { TextButton } from '@/ui/buttons/TextButton';
import { LINK_COLOR } from '@/ui/buttons/textButtonConfig';
import { colors } from '@/ui/tokens/colors';

const VARIANTS = ['primary', 'secondary', 'black'] as const;
const SIZES = ['lg', 'md', 'sm'] as const;
const TYPES = Object.keys(ICON_BUTTON_COLORS_BY_TYPE) as (keyof typeof ICON_BUTTON_COLORS_BY_TYPE)[];
const LINKS = Object.keys(LINK_COLOR) as (keyof typeof LINK_COLOR)[];

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 } as const;

export const Buttons = () => (
  <View style={{ gap: 15 }}>
    {VARIANTS.flatMap((variant) =>
      SIZES.map((size) => (
        <View key={variant + size} style={row}>
          <Button variant={variant} size={size}>
            Réserver
          </Button>
          <Button variant={variant} size={size} iconName="calendar-filled">
            Choisir
          </Button>
          <Button variant={variant} size={size} isLoading>
            Payer
          </Button>
        </View>
      )),
    )}
    <Button isDisabled hasFullWidth>
      Continuer
    </Button>
    <Button size="lg" hasFullWidth iconName="heart">
      Ajouter cette professionnelle à mes préférées dès maintenant
    </Button>
    <View style={row}>
      {LINKS.map((type) => (
        <TextButton key={type} type={type}>
          {type}
        </TextButton>
      ))}
      <TextButton isLoading>loading</TextButton>
      <TextButton size="sm">petit</TextButton>
    </View>
    <View style={[row, { backgroundColor: colors.cream100, padding: 10 }]}>
      {TYPES.map((type) => (
        <IconButton key={type} type={type} iconName="more" label={type} />
      ))}
      <IconButton iconName="less" label="disabled" isDisabled />
      <IconButton iconName="close" label="large" size={44} iconSize={20} />
    </View>
  </View>
);
