import { behindCard } from '../../../cast/chapterCard.ts';

export default behindCard();
