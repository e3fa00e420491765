import { common } from './common';
import { couple } from './couple';
import { home } from './home';
import { items } from './items';
import { kinlog } from './kinlog';
import { memos } from './memos';
import { pairloTime } from './pairloTime';
import { pet } from './pet';
import { questions } from './questions';
import { room } from './room';
import { shop } from './shop';
import { signIn } from './signIn';

export default {
  ...common,
  ...questions,
  ...signIn,
  ...couple,
  ...home,
  ...pairloTime,
  ...kinlog,
  ...pet,
  ...memos,
  ...shop,
  ...room,
  ...items,
};
