namespace Game;

public static partial class PrefKeys
{
    [IntPrefKey("LvlEvLvlMain"), LevelEventPrefKey] public const string LevelEventLevelQuestMainQuestKey = "LevelEvent_Level_Quests_Key_";
    [IntPrefKey("LvlEvInvVwCnt"), LevelEventPrefKey] public const string LevelEventInvestorViewCount = "level_event_investor_viewed_count";
    [IntPrefKey("TnksMngrsCsh"), LevelEventPrefKey] public const string TanksManagerCurrencyCash = "TanksManagerCurrencyCash";
    [IntPrefKey("SCMngrsCsh"), LevelEventPrefKey] public const string StarCityManagerCurrencyCash = "StarCityManagerCurrencyCash";
    [IntPrefKey("MfMngrsCsh"), LevelEventPrefKey] public const string MafiaManagerCurrencyCash = "MafiaManagerCurrencyCash";
    [IntPrefKey("SwpLoisiMngrsCsh"), LevelEventPrefKey] public const string SwampLouisianaManagerCurrencyCash = "SwampLouisianaManagerCurrencyCash";
    [IntPrefKey("GmExMngrsCsh"), LevelEventPrefKey] public const string GemExtractionManagerCurrencyCash = "GemExtractionManagerCurrencyCash";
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
    [IntPrefKey("SltMchTkCsh"), LevelEventPrefKey] public const string SlotMachineTokenCash = "SlotMachineTokenCash";
    [IntPrefKey("SCSltMchTkCsh"), LevelEventPrefKey] public const string StarCitySlotMachineTokenCash = "StarCitySlotMachineTokenCash";
    [IntPrefKey("SwpLoisiSltMchTkCsh"), LevelEventPrefKey] public const string SwampLouisianaSlotMachineTokenCash = "SwampLouisianaSlotMachineTokenCash";
    [IntPrefKey("MfSltMchTkCsh"), LevelEventPrefKey] public const string MafiaSlotMachineTokenCash = "MafiaSlotMachineTokenCash";
    [IntPrefKey("GmExSltMchTkCsh"), LevelEventPrefKey] public const string GemExtractionSlotMachineTokenCash = "GemExtractionSlotMachineTokenCash";

    [FloatPrefKey("SwCmZmEv"), LevelEventPrefKey] public const string SavedCameraZoomEvent = "SavedCameraZoomEvent";

    [DoublePrefKey("LvlEvBtlPssPr"), LevelEventPrefKey, ShortenedBy<MoneyCoder>] public const string LevelEventBattlePassProgress = "LevelEventBattlePassProgress";

    [StringPrefKey("LvlEvInvCldn"), LevelEventPrefKey] public const string LevelEventInvestorCooldown = "LevelEventInvestorCooldown";
    [StringPrefKey("LvlEvQstPrsst"), LevelEventPrefKey] public const string LevelEventLevelQuestPersistentKey = "LevelEventLevelQuestPersistentKey";
    [StringPrefKey("LvlEvQstRwPr"), LevelEventPrefKey] public const string LevelEventLevelQuestRewardProgressSavedData = "LevelEventLevelQuestRewardProgress_SavedData";
    [StringPrefKey("LvlEvMngsSvK"), LevelEventPrefKey] public const string TanksEventManagerSaveKey = "Tanks_ManagersSave";
    [StringPrefKey("LELBIM"), LevelEventPrefKey] public const string LevelEventLootBoxInventoryMain = "LevelEventLootBoxInventoryMain";
    [StringPrefKey("LELBIT"), LevelEventPrefKey] public const string LevelEventLootBoxInventoryTemporary = "LevelEventLootBoxInventoryTemporary";
}
