import { behindCard } from './chapterCard.ts';

export default behindCard();
