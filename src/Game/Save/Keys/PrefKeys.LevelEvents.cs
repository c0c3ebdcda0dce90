namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey("LvlEvLvlMain"), LevelEventPrefKey] public const string LevelEventLevelQuestMainQuestKey = "LevelEvent_Level_Quests_Key_";
    [IntPrefKey("LvlEvPdTrUnl"), LevelEventPrefKey] public const string LevelEventPaidTierUnlocked = "LevelEventPaidTierUnlocked";
    [IntPrefKey("LELCOL"), LevelEventPrefKey] public const string LevelEventLastChanceOfferedLevel = "LevelEventLastChanceOfferedLevel";
    [IntPrefKey("LvlEvBPType"), LevelEventPrefKey] public const string LevelEventBattlePassType = "LevelEventBattlePassType";
    [IntPrefKey("LvlEvMnOffBght"), LevelEventPrefKey] public const string LevelEventMainOfferBought = "LevelEventMainOfferBought";
    [IntPrefKey("LvlEvStrOffBght"), LevelEventPrefKey] public const string LevelEventStarterOfferBought = "LevelEventStarterOfferBought";
    [IntPrefKey("LvlEvInvVwCnt"), LevelEventPrefKey] public const string LevelEventInvestorViewCount = "level_event_investor_viewed_count";
    [IntPrefKey("TnksMngrsCsh"), LevelEventPrefKey] public const string TanksManagerCurrencyCash = "TanksManagerCurrencyCash";
    [IntPrefKey("SCMngrsCsh"), LevelEventPrefKey] public const string StarCityManagerCurrencyCash = "StarCityManagerCurrencyCash";
    [IntPrefKey("MfMngrsCsh"), LevelEventPrefKey] public const string MafiaManagerCurrencyCash = "MafiaManagerCurrencyCash";
    [IntPrefKey("SwpLoisiMngrsCsh"), LevelEventPrefKey] public const string SwampLouisianaManagerCurrencyCash = "SwampLouisianaManagerCurrencyCash";
    [IntPrefKey("GmExMngrsCsh"), LevelEventPrefKey] public const string GemExtractionManagerCurrencyCash = "GemExtractionManagerCurrencyCash";
    [IntPrefKey("ShpFrLvlEvChTkn"), LevelEventPrefKey] public const string ShopFreeLevelEventChestTaken = "ShopFreeLevelEventChestTaken";
    [IntPrefKey("SltMchTknAmnt"), LevelEventPrefKey] public const string SlotMachineTokenAmountKey = "SlotMachineTokenAmountKey";
    [IntPrefKey("SCSltMchTknAmnt"), LevelEventPrefKey] public const string StarCitySlotMachineTokenAmountKey = "StarCitySlotMachineTokenAmountKey";
    [IntPrefKey("MfSltMchTknAmnt"), LevelEventPrefKey] public const string MafiaSlotMachineTokenAmountKey = "MafiaSlotMachineTokenAmountKey";
    [IntPrefKey("SwpLoisiSltMchTknAmnt"), LevelEventPrefKey] public const string SwampLouisianaSlotMachineTokenAmountKey = "SwampLouisianaSlotMachineTokenAmountKey";
    [IntPrefKey("GmExSltMchTknAmnt"), LevelEventPrefKey] public const string GemExtractionSlotMachineTokenAmountKey = "GemExtractionSlotMachineTokenAmountKey";
    [IntPrefKey("TnksMngrsCurr"), LevelEventPrefKey] public const string TanksManagerCurrencyKey = "TanksManagerCurrencyKey";
    [IntPrefKey("SCMngrsCurr"), LevelEventPrefKey] public const string StarCityManagerCurrencyKey = "StarCityManagerCurrencyKey";
    [IntPrefKey("MfMngrsCurr"), LevelEventPrefKey] public const string MafiaManagerCurrencyKey = "MafiaManagerCurrencyKey";
    [IntPrefKey("SLMngrsCurr"), LevelEventPrefKey] public const string SwampLouisianaManagerCurrencyKey = "SwampLouisianaManagerCurrencyKey";
    [IntPrefKey("GmExMngrsCurr"), LevelEventPrefKey] public const string GemExtractionManagerCurrencyKey = "GemExtractionManagerCurrencyKey";
    [IntPrefKey("LELBPL"), LevelEventPrefKey] public const string LevelEventLastBattlePassLevel = "LevelEventLastBattlePassLevel";
    [IntPrefKey("SltMchTkCsh"), LevelEventPrefKey] public const string SlotMachineTokenCash = "SlotMachineTokenCash";
    [IntPrefKey("SCSltMchTkCsh"), LevelEventPrefKey] public const string StarCitySlotMachineTokenCash = "StarCitySlotMachineTokenCash";
    [IntPrefKey("SwpLoisiSltMchTkCsh"), LevelEventPrefKey] public const string SwampLouisianaSlotMachineTokenCash = "SwampLouisianaSlotMachineTokenCash";
    [IntPrefKey("MfSltMchTkCsh"), LevelEventPrefKey] public const string MafiaSlotMachineTokenCash = "MafiaSlotMachineTokenCash";
    [IntPrefKey("GmExSltMchTkCsh"), LevelEventPrefKey] public const string GemExtractionSlotMachineTokenCash = "GemExtractionSlotMachineTokenCash";
    [IntPrefKey("BPBCLCKD"), LevelEventPrefKey] public const string BPButtonClicked = "BPButtonClicked";
    [IntPrefKey("LvlEPOf"), LevelEventPrefKey] public const string LevelEventPaidOffer = "LevelEventPaidOffer";
    [IntPrefKey("LvlECSN"), LevelEventPrefKey] public const string LevelEventCanShowNotificator = "LevelEventCanShowNotificator";
    [IntPrefKey("DPTSCC"), LevelEventPrefKey] public const string DiscountsPurchasesTanksShopChestCommon = "DiscountsPurchasesTanksShopChestCommon";
    [IntPrefKey("DPTSCR"), LevelEventPrefKey] public const string DiscountsPurchasesTanksShopChestRare = "DiscountsPurchasesTanksShopChestRare";
    [IntPrefKey("DPTSCE"), LevelEventPrefKey] public const string DiscountsPurchasesTanksShopChestEpic = "DiscountsPurchasesTanksShopChestEpic";
    [IntPrefKey("DPTSBx2_20"), LevelEventPrefKey] public const string DiscountsPurchasesTanksShopBoosters_x2_20 = "DiscountsPurchasesTanksShopBoosters_x2_20";
    [IntPrefKey("DPTSBx3_20"), LevelEventPrefKey] public const string DiscountsPurchasesTanksShopBoosters_x3_20 = "DiscountsPurchasesTanksShopBoosters_x3_20";
    [IntPrefKey("DPTSBx2_10"), LevelEventPrefKey] public const string DiscountsPurchasesTanksShopBoosters_x2_10 = "DiscountsPurchasesTanksShopBoosters_x2_10";
    [IntPrefKey("DPSCSCC"), LevelEventPrefKey] public const string DiscountsPurchasesStarCityShopChestCommon = "DiscountsPurchasesStarCityShopChestCommon";
    [IntPrefKey("DPSCSCR"), LevelEventPrefKey] public const string DiscountsPurchasesStarCityShopChestRare = "DiscountsPurchasesStarCityShopChestRare";
    [IntPrefKey("DPSCSCE"), LevelEventPrefKey] public const string DiscountsPurchasesStarCityShopChestEpic = "DiscountsPurchasesStarCityShopChestEpic";
    [IntPrefKey("DPSCSBx2_20"), LevelEventPrefKey] public const string DiscountsPurchasesStarCityShopBoosters_x2_20 = "DiscountsPurchasesStarCityShopBoosters_x2_20";
    [IntPrefKey("DPSCSBx3_20"), LevelEventPrefKey] public const string DiscountsPurchasesStarCityShopBoosters_x3_20 = "DiscountsPurchasesStarCityShopBoosters_x3_20";
    [IntPrefKey("DPSCSBx2_10"), LevelEventPrefKey] public const string DiscountsPurchasesStarCityShopBoosters_x2_10 = "DiscountsPurchasesStarCityShopBoosters_x2_10";
    [IntPrefKey("DPSLSCC"), LevelEventPrefKey] public const string DiscountsPurchasesSwampLouisianaShopChestCommon = "DiscountsPurchasesSwampLouisianaShopChestCommon";
    [IntPrefKey("DPSLSCR"), LevelEventPrefKey] public const string DiscountsPurchasesSwampLouisianaShopChestRare = "DiscountsPurchasesSwampLouisianaShopChestRare";
    [IntPrefKey("DPSLSCE"), LevelEventPrefKey] public const string DiscountsPurchasesSwampLouisianaShopChestEpic = "DiscountsPurchasesSwampLouisianaShopChestEpic";
    [IntPrefKey("DPSLSBx2_20"), LevelEventPrefKey]
    public const string DiscountsPurchasesSwampLouisianaShopBoosters_x2_20 = "DiscountsPurchasesSwampLouisianaShopBoosters_x2_20";
    [IntPrefKey("DPSLSBx3_20"), LevelEventPrefKey]
    public const string DiscountsPurchasesSwampLouisianaShopBoosters_x3_20 = "DiscountsPurchasesSwampLouisianaShopBoosters_x3_20";
    [IntPrefKey("DPSLSBx2_10"), LevelEventPrefKey]
    public const string DiscountsPurchasesSwampLouisianaShopBoosters_x2_10 = "DiscountsPurchasesSwampLouisianaShopBoosters_x2_10";
    [IntPrefKey("DPSMFCC"), LevelEventPrefKey] public const string DiscountsPurchasesMafiaShopChestCommon = "DiscountsPurchasesMafiaShopChestCommon";
    [IntPrefKey("DPSMFCR"), LevelEventPrefKey] public const string DiscountsPurchasesMafiaShopChestRare = "DiscountsPurchasesMafiaShopChestRare";
    [IntPrefKey("DPSMFCE"), LevelEventPrefKey] public const string DiscountsPurchasesMafiaShopChestEpic = "DiscountsPurchasesSMafiaShopChestEpic";
    [IntPrefKey("DPSMFBx2_20"), LevelEventPrefKey] public const string DiscountsPurchasesMafiaShopBoosters_x2_20 = "DiscountsPurchasesMafiaShopBoosters_x2_20";
    [IntPrefKey("DPSMFBx3_20"), LevelEventPrefKey] public const string DiscountsPurchasesMafiaShopBoosters_x3_20 = "DiscountsPurchasesMafiaShopBoosters_x3_20";
    [IntPrefKey("DPSMFBx2_10"), LevelEventPrefKey] public const string DiscountsPurchasesMafiaShopBoosters_x2_10 = "DiscountsPurchasesMafiaShopBoosters_x2_10";
    [IntPrefKey("DPSGECC"), LevelEventPrefKey] public const string DiscountsPurchasesGemExtractionShopChestCommon = "DiscountsPurchasesGemExtractionShopChestCommon";
    [IntPrefKey("DPSGECR"), LevelEventPrefKey] public const string DiscountsPurchasesGemExtractionShopChestRare = "DiscountsPurchasesGemExtractionShopChestRare";
    [IntPrefKey("DPSGECE"), LevelEventPrefKey] public const string DiscountsPurchasesGemExtractionShopChestEpic = "DiscountsPurchasesGemExtractionShopChestEpic";
    [IntPrefKey("DPSGEBx2_20"), LevelEventPrefKey]
    public const string DiscountsPurchasesGemExtractionShopBoosters_x2_20 = "DiscountsPurchasesGemExtractionShopBoosters_x2_20";
    [IntPrefKey("DPSGEBx3_20"), LevelEventPrefKey]
    public const string DiscountsPurchasesGemExtractionShopBoosters_x3_20 = "DiscountsPurchasesGemExtractionShopBoosters_x3_20";
    [IntPrefKey("DPSGEBx2_10"), LevelEventPrefKey]
    public const string DiscountsPurchasesGemExtractionShopBoosters_x2_10 = "DiscountsPurchasesGemExtractionShopBoosters_x2_10";
    [IntPrefKey("TnksEvTmr"), LevelEventPrefKey] public const string TanksEventTimerKey = "TanksEventTimerKey";
    [IntPrefKey("StrCtEvTmr"), LevelEventPrefKey] public const string StarCityEventTimerKey = "StarCityEventTimerKey";
    [IntPrefKey("MfEvTmr"), LevelEventPrefKey] public const string MafiaEventTimerKey = "MafiaEventTimerKey";
    [IntPrefKey("SwpLoisiEvTmr"), LevelEventPrefKey] public const string SwampLouisianaEventTimerKey = "SwampLouisianaEventTimerKey";
    [IntPrefKey("GmExEvTmr"), LevelEventPrefKey] public const string GemExtractionEventTimerKey = "GemExtractionEventTimerKey";
    [IntPrefKey("LTELUA"), LevelEventPrefKey] public const string LTELevelUpgradesAmount = "LTELevelUpgradesAmount";
    [IntPrefKey("TtrTnkEvntStrt"), LevelEventPrefKey] public const string TankEventStartTutorialEnded = "TankEventStartTutorialEnded";
    [IntPrefKey("SwTrEvntStrt"), LevelEventPrefKey] public const string SwampEventStartTutorialEnded = "SwampEventStartTutorialEnded";
    [IntPrefKey("ScTttrStrt"), LevelEventPrefKey] public const string StarCityStartTutorialEnded = "StarCityStartTutorialEnded";
    [IntPrefKey("MfTttrStrt"), LevelEventPrefKey] public const string MafiaStartTutorialEnded = "MafiaStartTutorialEnded";
    [IntPrefKey("GmExTttrStrt"), LevelEventPrefKey] public const string GemExtractionStartTutorialEnded = "GemExtractionStartTutorialEnded";

    [FloatPrefKey("SwCmZmEv"), LevelEventPrefKey] public const string SavedCameraZoomEvent = "SavedCameraZoomEvent";

    [DoublePrefKey("TnksMnCsh"), LevelEventPrefKey, ShortenedBy<MoneyCoder>] public const string TanksMoneyCashKey = "TanksLevelEventKey_LevelEventMoneyCashPref";
    [DoublePrefKey("StrCtMnCsh"), LevelEventPrefKey, ShortenedBy<MoneyCoder>] public const string StarCityMoneyCashKey = "StarCityLevelEventKey_LevelEventMoneyCashPref";
    [DoublePrefKey("MfMnCsh"), LevelEventPrefKey, ShortenedBy<MoneyCoder>] public const string MafiaMoneyCashKey = "MafiaLevelEventKey_LevelEventMoneyCashPref";
    [DoublePrefKey("GmExMnCsh"), LevelEventPrefKey, ShortenedBy<MoneyCoder>]
    public const string GemExtractionMoneyCashKey = "GemExtractionLevelEventKey_LevelEventMoneyCashPref";
    [DoublePrefKey("SwpLoisiMnCsh"), LevelEventPrefKey, ShortenedBy<MoneyCoder>]
    public const string SwampLouisianaMoneyCashKey = "SwampLouisianaLevelEventKey_LevelEventMoneyCashPref";
    [DoublePrefKey("LvlEvBtlPssPr"), LevelEventPrefKey, ShortenedBy<MoneyCoder>] public const string LevelEventBattlePassProgress = "LevelEventBattlePassProgress";

    [StringPrefKey("TnksLvlEvnt"), LevelEventPrefKey] public const string TanksLevelEventKey = "TanksLevelEventKey";
    [StringPrefKey("TnksLvlUpg"), LevelEventPrefKey] public const string TanksLevelLevelUpgradesKey = "TanksLevelEventKey_LevelEventLevelUpgradeDataListKey";
    [StringPrefKey("TnksLvlSttSlw"), LevelEventPrefKey] public const string TanksLevelStatsSlow = "TanksLevelEventKey_LevelEventSlowlyChangingDataKey";
    [StringPrefKey("TnksLvlSttDynSlw"), LevelEventPrefKey] public const string TanksLevelStatsDynamicSlow = "TanksLevelEventKey_LevelEventDynamicSlowlyChangingDataKey";
    [StringPrefKey("TnksLvlSttFst"), LevelEventPrefKey] public const string TanksLevelStatsFast = "TanksLevelEventKey_LevelEventFastChangingDataKey";
    [StringPrefKey("StrCtLvlEvnt"), LevelEventPrefKey] public const string StarCityLevelEventKey = "StarCityLevelEventKey";
    [StringPrefKey("StrCtLvlUpg"), LevelEventPrefKey] public const string StarCityLevelLevelUpgradesKey = "StarCityLevelEventKey_LevelEventLevelUpgradeDataListKey";
    [StringPrefKey("StrCtLvlSttSlw"), LevelEventPrefKey] public const string StarCityLevelStatsSlow = "StarCityLevelEventKey_LevelEventSlowlyChangingDataKey";
    [StringPrefKey("StrCtLvlSttDynSlw"), LevelEventPrefKey]
    public const string StarCityLevelStatsDynamicSlow = "StarCityLevelEventKey_LevelEventDynamicSlowlyChangingDataKey";
    [StringPrefKey("StrCtLvlSttFst"), LevelEventPrefKey] public const string StarCityLevelStatsFast = "StarCityLevelEventKey_LevelEventFastChangingDataKey";
    [StringPrefKey("MfLvlEvnt"), LevelEventPrefKey] public const string MafiaLevelEventKey = "MafiaLevelEventKey";
    [StringPrefKey("MfLvlUpg"), LevelEventPrefKey] public const string MafiaLevelLevelUpgradesKey = "MafiaLevelEventKey_LevelEventLevelUpgradeDataListKey";
    [StringPrefKey("MfLvlSttSlw"), LevelEventPrefKey] public const string MafiaLevelStatsSlow = "MafiaLevelEventKey_LevelEventSlowlyChangingDataKey";
    [StringPrefKey("MfLvlSttDynSlw"), LevelEventPrefKey] public const string MafiaLevelStatsDynamicSlow = "MafiaLevelEventKey_LevelEventDynamicSlowlyChangingDataKey";
    [StringPrefKey("MfLvlSttFst"), LevelEventPrefKey] public const string MafiaLevelStatsFast = "MafiaLevelEventKey_LevelEventFastChangingDataKey";
    [StringPrefKey("GmExLvlEvnt"), LevelEventPrefKey] public const string GemExtractionLevelEventKey = "GemExtractionLevelEventKey";
    [StringPrefKey("GmExLvlUpg"), LevelEventPrefKey]
    public const string GemExtractionLevelLevelUpgradesKey = "GemExtractionLevelEventKey_LevelEventLevelUpgradeDataListKey";
    [StringPrefKey("GmExLvlSttSlw"), LevelEventPrefKey] public const string GemExtractionLevelStatsSlow = "GemExtractionLevelEventKey_LevelEventSlowlyChangingDataKey";
    [StringPrefKey("GmExLvlSttDynSlw"), LevelEventPrefKey]
    public const string GemExtractionLevelStatsDynamicSlow = "GemExtractionLevelEventKey_LevelEventDynamicSlowlyChangingDataKey";
    [StringPrefKey("GmExLvlSttFst"), LevelEventPrefKey] public const string GemExtractionLevelStatsFast = "GemExtractionLevelEventKey_LevelEventFastChangingDataKey";
    [StringPrefKey("SwpLoisiLvlEvnt"), LevelEventPrefKey] public const string SwampLouisianaLevelEventKey = "SwampLouisianaLevelEventKey";
    [StringPrefKey("SwpLoisiLvlUpg"), LevelEventPrefKey]
    public const string SwampLouisianaLevelLevelUpgradesKey = "SwampLouisianaLevelEventKey_LevelEventLevelUpgradeDataListKey";
    [StringPrefKey("SwpLoisiLvlSttSlw"), LevelEventPrefKey]
    public const string SwampLouisianaLevelStatsSlow = "SwampLouisianaLevelEventKey_LevelEventSlowlyChangingDataKey";
    [StringPrefKey("SwpLoisiLvlSttDynSlw"), LevelEventPrefKey]
    public const string SwampLouisianaLevelStatsDynamicSlow = "SwampLouisianaLevelEventKey_LevelEventDynamicSlowlyChangingDataKey";
    [StringPrefKey("SwpLoisiLvlSttFst"), LevelEventPrefKey]
    public const string SwampLouisianaLevelStatsFast = "SwampLouisianaLevelEventKey_LevelEventFastChangingDataKey";
    [StringPrefKey("LvlEvClTrs"), LevelEventPrefKey] public const string LevelEventClaimedTiers = "LevelEventClaimedTiers";
    [StringPrefKey("LvlEvStOffEndT"), LevelEventPrefKey] public const string LevelEventStarterOfferEndTime = "LevelEventStarterOfferEndTime";
    [StringPrefKey("LvlEvMnOffEndT"), LevelEventPrefKey] public const string LevelEventMainOfferEndTime = "LevelEventMainOfferEndTime";
    [StringPrefKey("LvlEvMnOff2EndT"), LevelEventPrefKey] public const string LevelEventMainOffer2EndTime = "LevelEventMainOffer2EndTime";
    [StringPrefKey("LvlEvInvCldn"), LevelEventPrefKey] public const string LevelEventInvestorCooldown = "LevelEventInvestorCooldown";
    [StringPrefKey("LvlEvQstPrsst"), LevelEventPrefKey] public const string LevelEventLevelQuestPersistentKey = "LevelEventLevelQuestPersistentKey";
    [StringPrefKey("LvlEvQstRwPr"), LevelEventPrefKey] public const string LevelEventLevelQuestRewardProgressSavedData = "LevelEventLevelQuestRewardProgress_SavedData";
    [StringPrefKey("LvlEvOffSvs"), LevelEventPrefKey] public const string LevelEventOfferSaves = "LevelEventOfferSaves";
    [StringPrefKey("LvlEvSmllOffStrt"), LevelEventPrefKey] public const string LevelEventSmallOfferStartTime = "LevelEventSmallOfferStartTime";
    [StringPrefKey("LvlEvChstShTmr"), LevelEventPrefKey] public const string LevelEventChestShopTimer = "LevelEventChestShopTimer";
    [StringPrefKey("LvlEvMngsSvK"), LevelEventPrefKey] public const string TanksEventManagerSaveKey = "Tanks_ManagersSave";
    [StringPrefKey("StrCtLvlEvMngsSvK"), LevelEventPrefKey] public const string StarCityEventManagerSaveKey = "StarCity_ManagersSave";
    [StringPrefKey("MfLvlEvMngsSvK"), LevelEventPrefKey] public const string MafiaEventManagerSaveKey = "Mafia_ManagersSave";
    [StringPrefKey("GmExLvlEvMngsSvK"), LevelEventPrefKey] public const string GemExtractionEventManagerSaveKey = "GemExtraction_ManagersSave";
    [StringPrefKey("SwpLoisiLvlEvMngsSvK"), LevelEventPrefKey] public const string SwampLouisianaEventManagerSaveKey = "SwampLouisiana_ManagersSave";
    [StringPrefKey("LELBIM"), LevelEventPrefKey] public const string LevelEventLootBoxInventoryMain = "LevelEventLootBoxInventoryMain";
    [StringPrefKey("LELBIT"), LevelEventPrefKey] public const string LevelEventLootBoxInventoryTemporary = "LevelEventLootBoxInventoryTemporary";
    [StringPrefKey("SltMchSvDt"), LevelEventPrefKey] public const string SlotMachineSaveData = "SlotMachineSaveData";
    [StringPrefKey("SCSlMS"), LevelEventPrefKey] public const string StarCitySlotMachineSave = "StarCitySlotMachineSave";
    [StringPrefKey("MfSlMS"), LevelEventPrefKey] public const string MafiaSlotMachineSave = "MafiaSlotMachineSave";
    [StringPrefKey("GmExSlMS"), LevelEventPrefKey] public const string GemExtractionSlotMachineSave = "GemExtractionSlotMachineSave";
    [StringPrefKey("SLSlMS"), LevelEventPrefKey] public const string SwampLouisianaSlotMachineSave = "SwampLouisianaSlotMachineSave";

    [FloatPrefKey("TnkOffCh"), LevelEventPrefKey] public const string TanksOfflineTimerCache = "TanksOfflineTimerCache";
    [FloatPrefKey("StCOffCh"), LevelEventPrefKey] public const string StarCityOfflineTimerCache = "StarCityOfflineTimerCache";
    [FloatPrefKey("MfOffCh"), LevelEventPrefKey] public const string MafiaOfflineTimerCache = "MafiaOfflineTimerCache";
    [FloatPrefKey("GmExOffCh"), LevelEventPrefKey] public const string GemExtractionOfflineTimerCache = "GemExtractionOfflineTimerCache";
    [FloatPrefKey("SwpLoisiOffCh"), LevelEventPrefKey] public const string SwampLouisianaOfflineTimerCache = "SwampLouisianaOfflineTimerCache";
    [StringPrefKey("StCtOffT"), LevelEventPrefKey] public const string StarCityOfflineTimer = "StarCityOfflineTimer";
    [StringPrefKey("MfOffT"), LevelEventPrefKey] public const string MafiaOfflineTimer = "MafiaOfflineTimer";
    [StringPrefKey("GmExOffT"), LevelEventPrefKey] public const string GemExtractionOfflineTimer = "GemExtractionOfflineTimer";
    [StringPrefKey("TnkCtOffT"), LevelEventPrefKey] public const string TanksOfflineTimer = "TanksOfflineTimer";
    [StringPrefKey("SwpLoisiCtOffT"), LevelEventPrefKey] public const string SwampLouisianaOfflineTimer = "SwampLouisianaOfflineTimer";
}
