import type { TextStyle } from 'react-native';

type MarkdownElement =
  | 'body'
  | 'paragraph'
  | 'heading1'
  | 'heading2'
  | 'heading3'
  | 'heading4'
  | 'heading5'
  | 'heading6'
  | 'strong'
  | 'link'
  | 'blockquote'
  | 'hr'
  | 'code_inline'
  | 'code_block'
  | 'table'
  | 'thead'
  | 'tr'
  | 'th'
  | 'bullet_list'
  | 'bullet_list_icon'
  | 'bullet_list_content'
  | 'ordered_list'
  | 'ordered_list_icon'
  | 'ordered_list_content';

/** A style for each kind of element; a kind left out keeps its usual look. */
export type MarkdownStyle = Partial<Record<MarkdownElement, TextStyle>>;
