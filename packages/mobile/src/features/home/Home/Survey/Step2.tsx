import { Textarea } from '@/ui/inputs/Textarea';

type Step2Props = { comment?: string; setComment: (comment: string) => void; placeholder: string };

export const Step2 = ({ comment, setComment, placeholder }: Step2Props) => (
  <Textarea name="feedback" value={comment} onChangeText={setComment} placeholder={placeholder} />
);
