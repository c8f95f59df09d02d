import { FlashMessageType } from '../flash-message';

/** What the web site's toasts say. */
export const ToastType = {
  FavoritesSaveSuccess: success('Boligen er gemt'),
  FavoritesSaveError: failure('Boligen kunne ikke gemmes på grund af en teknisk fejl. Prøv igen'),
  FavoritesUnSaveSuccess: success('Boligen er nu ikke længere gemt'),
  FavoritesUnSaveError: failure('Boligen kunne ikke fjernes på grund af en teknisk fejl. Prøv igen'),
  FavoriteNoteChangeSuccess: success('Din note om boligen er opdateret'),
  FavoriteNoteChangeError: failure('Noten kunne ikke gemmes på grund af en teknisk fejl. Prøv igen'),
  FavoriteFolderCreateSuccess: success('En ny mappe er oprettet'),
  FavoriteFolderCreateError: failure('Mappen kunne ikke oprettes på grund af en teknisk fejl. Prøv igen'),
  FavoriteFolderUpdateSuccess: success('Mappens navn er opdateret'),
  FavoriteFolderUpdateError: failure('Mappen kunne ikke opdateres på grund af en teknisk fejl. Prøv igen'),
  FavoriteFolderDeleteSuccess: success('Mappen er slettet'),
  FavoriteFolderDeleteError: failure('Mappen kunne ikke slettes på grund af en teknisk fejl. Prøv igen'),
  FavoriteItemAddSuccess: success('Din mappe er opdateret'),
  FavoriteItemAddError: failure('Boligen kunne ikke gemmes på grund af en teknisk fejl. Prøv igen'),
  SearchSaveSuccess: success('Søgning gemt'),
  SearchSaveError: failure('Fejl under gem søgning'),
  SavedSearchesSaveSuccess: success('Søgning gemt'),
  SavedSearchesSaveError: failure('Fejl under gem søgning'),
  SavedSearchesDeleteSuccess: success('Søgning ikke længere gemt'),
  SavedSearchesDeleteError: failure('Søgningen kunne ikke fjernes på grund af en teknisk fejl. Prøv igen'),
  SavedSearchesUpdateSuccess: success('Søgning opdateret'),
  SavedSearchesUpdateError: failure('Søgningen kunne ikke opdateres på grund af en teknisk fejl. Prøv igen'),
  InfoUpdateSuccess: success('Dine informationer er opdateret'),
  InfoUpdateError: failure('Dine informationer kunne ikke opdateres på grund af en teknisk fejl. Prøv igen'),
  UserDeleteSuccess: success('Din bruger er slettet'),
  UserDeleteError: failure('Din bruger kunne ikke slettes på grund af en teknisk fejl. Prøv igen'),
  UserPasswordUpdateSuccess: success('Dit kodeord, er nu opdateret', 'Kodeord opdateret'),
  UserPasswordUpdateError: failure(
    'Dit kodeord, blev desværre ikke opdateret, Prøv igen',
    'Kodeord blev ikke opdateret',
  ),
  PointsOfInterestAddSuccess: success('Dit sted er blevet gemt'),
  PointsOfInterestAddError: failure('Stedet kunne ikke gemmes på grund af en teknisk fejl. Prøv igen'),
  PointsOfInterestUpdateSuccess: success('Dit sted er blevet opdateret'),
  PointsOfInterestUpdateError: failure('Stedet kunne ikke opdateres på grund af en teknisk fejl. Prøv igen'),
  PointsOfInterestDeleteSuccess: success('Dit sted er blevet slettet'),
  PointsOfInterestDeleteError: failure('Stedet kunne ikke slettes på grund af en teknisk fejl. Prøv igen'),
  SurveySubmitSucess: success('Undersøgelsen blev sendt med succes!'),
  SurveySubmitError: failure('Undersøgelsen kunne ikke sendes på grund af en teknisk fejl. Prøv igen'),
  SurveyOptOutSucess: success('Du er blevet fravalgt denne undersøgelse med succes!'),
  SurveyOptOutError: failure('Undersøgelsen kunne ikke sendes på grund af en teknisk fejl. Prøv igen'),
};

function success(message: string, title = 'Succes') {
  return { title, message, type: FlashMessageType.Success };
}

function failure(message: string, title = 'Der skete en fejl') {
  return { title, message, type: FlashMessageType.Warning };
}
