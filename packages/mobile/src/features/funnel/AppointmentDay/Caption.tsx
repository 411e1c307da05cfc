import type { ProAccount } from '@tolvik/common/pros/types';
import { CaptionPro } from '../shared/appointment/CaptionPro';
import { Container } from '../shared/appointment/captionParts';

export const Caption = ({ selectedPros, label }: { selectedPros: readonly ProAccount[]; label: string }) =>
  selectedPros.length > 0 ? (
    <Container label={label}>
      <CaptionPro selectedPros={selectedPros} />
    </Container>
  ) : null;
