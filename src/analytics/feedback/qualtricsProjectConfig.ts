import { isProd } from '@/core/environment/serviceModuleBridge';

/** The retailer's project at the feedback service, and the surveys in it. */
export const qualtricsProjectConfig = isProd
  ? {
      projectId: 'ZN_kestrovaApp',
      interceptId: {
        embeddedFeedback: 'SI_embeddedFeedback',
        solicitAppReview: 'SI_solicitAppReview',
        conditionalAppReview: 'SI_conditionalAppReview',
        appReview: 'SI_appReview',
        inStoreReturnReview: 'SI_inStoreReturnReview',
      },
    }
  : {
      projectId: 'ZN_kestrovaAppTest',
      interceptId: {
        embeddedFeedback: 'SI_testEmbeddedFeedback',
        solicitAppReview: 'SI_testSolicitAppReview',
        conditionalAppReview: 'SI_testConditionalAppReview',
        appReview: 'SI_testAppReview',
        inStoreReturnReview: 'SI_testInStoreReturnReview',
      },
    };
