import { TextArea } from '../components/fields/TextArea';
import { strings } from '../core/localisation/Localization';

interface NotesProps {
  value: string;
  onChangeText: (text: string) => void;
}

/** What the customer wants to say about an order. */
export const Notes = (field: NotesProps) => (
  <TextArea {...field} label={strings('Have feedback?')} placeholder={strings('Enter')} />
);
