import { clocksReducer } from './state/clocksReducer';
import { consentsReducer } from './state/consentsReducer';
import { mealWaiverReducer } from './state/mealWaiverReducer';
import { questionnaireAssociationsReducer } from './state/questionnaireAssociationsReducer';
import { questionnaireReducer } from './state/questionnaireReducer';

/** What the store holds of this feature: one line a key. API layers join by themselves. */
export const clockinStore = {
  clocks: { reducer: clocksReducer },
  consents: { reducer: consentsReducer },
  mealWaiver: { reducer: mealWaiverReducer },
  questionnaire: { reducer: questionnaireReducer },
  questionnaireAssociations: { reducer: questionnaireAssociationsReducer },
};
