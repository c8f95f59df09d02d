/**
 * What the fields of the backend's records hold. A name means the same in all of them, so one table serves every
 * answer. The few names that mean two things are left out, and so may hold anything, but where the name of the record
 * tells which is meant: then that stands before them.
 */
const NAMES_BY_KIND = {
  number: `
    allocation amount areaMax areaMin associationDebt auctionNumber averagePlacePrice averageSalesDiscount
    averageTimeOnMarket averageWeightedArea basementArea basementAreaMax basementAreaMin basis busStop
    businessArea casePreviews combinedArea costMax costMin count countryAverage day days depositMax
    depositMin difference distance downPayment downPaymentRate duration durationMonthsMax
    durationMonthsMin externalId floorMax floorMin grossFinancing grossMortgage height highestBid
    homesForSale housingArea incomeTax landValueTax lastPriceDropAtMax lastRegistrationPrice lat
    latestValuation levelsMax levelsMin livingArea lon lotArea lotAreaMax lotAreaMin lotValue maxPrice
    maxRentalMonth month monthlyExpense monthlyExpenseMax monthlyExpenseMin municipalityAverage
    municipalityCode netFinancing netMortgage newCases newNotificationsAmount numberOfBaths
    numberOfBuildingsWithKitchen numberOfEmployees numberOfFloors numberOfKitchens numberOfRealtors
    numberOfRooms numberOfRoomsMax numberOfRoomsMin numberOfSchools numberOfToilets originalPrice
    otherArea overallIndicatorResponse pageViews paymentFinancing perAreaPrice percentage population
    prepaidRent presaleAmount price priceCash priceChangePercentage priceMax priceMin principalGPA
    propertyNumber propertyValue provinceAverage rank referralCount registeredPrice rentMax rentMin
    salesPercentage score soldMonthsBack target technicalPrice timeOnMarketMax timeOnMarketMin totalArea
    totalClickCount totalFavourites totalHits trainStation type2 type3 unitPrice unspecifiedArea utilities
    week weightedArea width yearBuilt yearBuiltFrom yearBuiltTo yearRenovated yearSoldFrom yearSoldTo
    zipCode`,
  string: `
    adLabelColor addressID addressType advisorLinkLabel advisorLinkUrl asNumber at bannerID bannerText
    bannerTextColor bathAccess buildingName buildingNumber buttonBgColor buttonText buttonTxtColor
    cadastreNumber caseID caseUrl cityName content counsellingLinkLabel courtCaseUrl createdAt date
    description descriptionBody descriptionTitle destinationUrl displayOn distinction door energyLabel
    energyLabelCurrent energyLabelRecommended evidenceLevel externalWallMaterial fax floor folderID from
    heatingInstallation homeownersAssociationCode houseNumber href imageDesktopUrl imageLogoUrl
    imageMobileUrl imageTabletUrl imageVideoUrl improvementCase interactionSource interactionType
    kitchenAccess label loanDescription locationName locationType mimeType municipalityUrl name note
    notificationID phone phoneNumber phoneOpeningHours placeName plandataUrl precision previewID
    promoterID promotionID propertyType providerCaseID radonInMunicipality realtorBranchID realtorID
    realtorId realtorName redirectLinkLabel referralUrl registrationID roadName roofingMaterial
    savedSearchID savedSearchName scope searchID secondaryAddressType secondaryDescription serialID
    sessionID signUpUrl slug sortBy source sparEnergiLink state statstidende status step
    supplementaryExternalWallMaterial supplementaryHeating supplementaryHeatingUtility
    supplementaryRoofingMaterial text title to toiletAccess token type url userPointOfInterestID
    valuationDate waterHardness`,
  boolean: `
    allowNewValuationInfo associationOfDanishRealtorsMember balcony buttonShow elevator filterBasement
    filterOpenHouse filterPriceDecrease hasBalcony hasElevator hasTerrace highlighted isAdvertisement
    isPublic isSaved mortgageMaxed openInNewTab petsAllowed preSale preferred pushNotification
    rightOfFirstRefusal showHtml signUp sortAscending terrace`,
  list: `
    BBR additionalCityNames addressIDs addressTypes addresses bfeNumbers buildings cases center cities
    customAreas energyLabels events favoriteAddresses features floorPlanImages imageSources images
    municipalities placeNames places previewIDs previews provinces questions realtors registrations roads
    savedSearches soilPollution user zipCodes`,
  record: `
    _links address auction broadcast burglaryRisk buyer consent contactInformation cooperative court
    defaultImage detailedInformation distanceToNearbyLocations downloads energyLabelImprovement
    foreclosure geometry image limits localConditions localPlan location logoUrl metadata
    nextOpenHouse place polygon preview query rating ratings realEstate realtor
    realtorBranch realtorBranch.logo referrals rental requester road seller
    statistics subscribe trafficSummary views zip`,
};

export type FieldKind = keyof typeof NAMES_BY_KIND;

export const FIELD_KINDS: ReadonlyMap<string, FieldKind> = new Map(
  Object.entries(NAMES_BY_KIND).flatMap(([kind, names]) =>
    names
      .trim()
      .split(/\s+/)
      .map((name) => [name, kind as FieldKind] as const),
  ),
);

/** Lists that mean nothing when they are empty: a picture without sources would leave its whole gallery blank. */
export const NEVER_EMPTY: ReadonlySet<string> = new Set(['imageSources']);

/** The corners of a drawn area have no properties, and have to say so. */
export const MEANT_TO_BE_NULL: ReadonlySet<string> = new Set(['properties']);

/** Of fields that stand in a list themselves, one is enough. */
export type Needs = readonly (string | readonly string[])[];

/** Without these fields a record of this name is of no use to anybody. */
export const NEEDS_OF_RECORD = needs({
  coordinates: ['lat', 'lon'],
  location: ['lat', 'lon'],
  size: ['width', 'height'],
  image: ['imageSources'],
  defaultImage: ['imageSources'],
  logo: ['imageSources'],
  preview: ['previewID', 'address'],
  nextOpenHouse: ['date'],
});

/** The same for the entries of a list. */
export const NEEDS_OF_ENTRY = needs({
  cases: ['caseID'],
  // A suggested address has the id of its case alone where homes for sale are searched.
  addresses: [['addressID', 'caseID']],
  previews: ['previewID', 'address'],
  images: ['imageSources'],
  floorPlanImages: ['imageSources'],
  imageSources: ['url', 'size'],
  notifications: ['date'],
  favoriteAddresses: ['address', 'events'],
  savedSearches: ['savedSearchID'],
  searches: ['searchID', 'query'],
  promotions: ['promotionID', 'limits'],
  user: ['interactionType', 'amount'],
});

/** Answers may hold any name, also that of something that every record has, such as "constructor". */
function needs(byName: Record<string, Needs>): ReadonlyMap<string, Needs> {
  return new Map(Object.entries(byName));
}
