namespace Game;

/// <summary>What can take the screen for a while. One thing has it at a time; the others wait, the most urgent first.</summary>
public sealed class QueuedEventType
{
    /// <summary>The session begins.</summary>
    public static readonly QueuedEventType
        Debug = new(1000), SaveTrouble = new(999), StartScreen = new(998), StartMoney = new(997), GameStart = new(996),
        StartTutorial = new(995), CaliforniaLevel1Tutorial = new(995), TankEventStartTutorial = new(995),
        SwampEventStartTutorial = new(995), StarCityStartTutorial = new(995), MafiaStartTutorial = new(995),
        GemExtractionStartTutorial = new(995), LevelEventNarrativeStep = new(995), PurchaseGiftPopup = new(994),
        PurchaseGiftOfferPopup = new(993), SecondPurchaseBonusPopup = new(992),
        SecondPurchaseBonusOfferPopup = new(991);

    /// <summary>Things that happen once, and the screens of what the player earned.</summary>
    public static readonly QueuedEventType
        GoldRushLastChance = new(300), InterstitialEvent = new(250), StarFlightAnimation = new(120),
        NewStarLevel = new(120), BuildingUnlocking = new(115), LootBoxOpeningFromProvider = new(105),
        AutoparkChestScreen = new(105), EndAnnouncers = new(103), ActiveAnnouncers = new(102), DigMechanic = new(102),
        CardMadness = new(102), GoldRush = new(102), BoardGame = new(102);

    /// <summary>Tutorials and the steps of stories.</summary>
    public static readonly QueuedEventType
        NewLoginTutorial = new(85), LevelEventBattlePassStep = new(80), HybridEventTutorial = new(75),
        GoldRUshTutorial = new(75), LevelEventArcadeStep = new(75), LevelEventGlobalManagersStep = new(70),
        LevelUpButtonTutorial = new(60), ShopTutorial = new(60), PlayerNameUxTutorial = new(60),
        GirlTutorial = new(60), OldManTutorial = new(60), OregonLevel1Tutorial = new(60),
        OregonLevel2Tutorial = new(60), CaliforniaLevel2PreTutorial = new(60), CaliforniaLevel2MainTutorial = new(60),
        CaliforniaLevel3PreTutorial = new(60), CaliforniaLevel3MainTutorial = new(60),
        CaliforniaLevel4PreTutorial = new(60), CaliforniaLevel4MainTutorial = new(60),
        CaliforniaLevel5PreTutorial = new(60), EndlessOfferTutorial = new(60), ManagerFreeChestTutorial = new(60),
        BadFuelTutorial = new(55), VaultTutorial = new(55), NewHUDTutorial = new(55), BattlePassTutorial = new(55),
        AgentsTutorial = new(55), ManagerChestTutorial = new(55), ManagerCompensationTutorial = new(55),
        ManagerLilyTutorial = new(55), AutoparkTutorial = new(54), OrdersStartTutorial = new(51),
        BaseTutorial = new(51);

    /// <summary>Windows.</summary>
    public static readonly QueuedEventType
        ShopScreen = new(40), UltimateOfferWindow = new(40), AdTicketBigBossOfferWindow = new(40),
        LevelUpContext = new(35), VictorBackyardEventScreen = new(35), LevelUpgradesScreen = new(35),
        VaultScreen = new(35), ManagersScreen = new(35), ManagersAssignScreen = new(35), DailyRewardScreen = new(35),
        InvestorScreen = new(35), SettingsScreen = new(35), HEMainScreen = new(35), NoAdsScreen = new(35),
        NewLevelAnnouncement = new(35), DailyChallengeScreen = new(35), BoosterPopup = new(25),
        EvidenceWindow = new(25), OregonMapWindow = new(25), SlotMachineScreen = new(25), LevelEventsScreen = new(25),
        OrdersWindow = new(25), FuelDeficitOfferPopup = new(25), MilestoneOffer = new(25),
        CompensationPopup = new(25), MiniOrdersWindow = new(25), HybridEventComingSoonPopup = new(10),
        BattlePassMainScreen = new(10), LevelEventBattlePassScreen = new(10), CardMadnessQuestPopup = new(10),
        PiggyBankScreen = new(10), LevelEventMainScreen = new(10), TanksLeaderBoardScreen = new(10),
        StarCityLeaderBoardScreen = new(10), MafiaLeaderBoardScreen = new(10),
        GemExtractionLeaderBoardScreen = new(10), SwampLouisianaLeaderBoardScreen = new(10),
        LevelEventRewardsCorePopup = new(10), BarbecueSeasonLeaderboardScreen = new(10),
        BurningFestLeaderboardScreen = new(10), CardMadnessLeaderboardScreen = new(10),
        GoldRushLeaderboardScreen = new(10), GeneralLeaderboardScreen = new(10),
        LiveOpsLeaderboardRewardsPopup = new(10), DailyStoriesCorruptionPopup = new(10),
        StarCitySlotMachinePopup = new(10), GemExtractionSlotMachinePopup = new(10), VipOfferScreen = new(10),
        EndlessOfferScreen = new(10), ManagerOfferPopup = new(10), ManagerBundleOfferPopup = new(10),
        ManagerGivenCardsScreen = new(10), TimedOperationPopup = new(10), BoxOfferScreen = new(10),
        StarterPackScreen = new(10), ChestStarterPackScreen = new(10), BourbonProgressOfferScreen = new(10),
        ManagersProgressOfferScreen = new(10), RetentionOfferScreen = new(10), MadameBellaOfferScreen = new(10),
        TrackQueenOfferScreen = new(10), WorkshopOfferScreen = new(10), WorkshopUpSaleOfferScreen = new(10),
        OfflineBoostOfferScreen = new(10), LiveOpsOfferPopup = new(10), AdTicketOneShotOfferPopup = new(10),
        AdTicketBigBossOfferEvent = new(10), RegularAdTicketSubscriptionPopup = new(10),
        VipAdTicketSubscriptionPopup = new(10), AdTicketLegacyPopup = new(10), BoardGameScreen = new(10),
        BoardGameFieldScreen = new(10), LevelEventsUnlockTutorial = new(1), GoldRushDigNotificationEvent = new(1);

    /// <summary>After everything else.</summary>
    public static readonly QueuedEventType
        Default = new(-1);

    QueuedEventType(int priority) => Priority = priority;

    /// <summary>The higher, the earlier. Several kinds may share a number and still are different kinds.</summary>
    public int Priority { get; }
}
