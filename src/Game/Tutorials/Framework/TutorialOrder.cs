namespace Game;

/// <summary>The order in which tutorials wake. Of two that are equally urgent and due at once, the earlier one plays first.</summary>
public enum TutorialOrder
{
    Investor, Start, Victor, Inter, Mail, LevelUp, NewLogin, PlayerNameUx, BottomButtons0, BottomButtons1, DailyRewardButton,
    DailyRewardMechanic, Agents, FakeWorkers, PreArrest, Arrest, VictorBackyard, AllProfit, CardGameStarting, CardGameCompleted,
    HybridEventFirst, Vault, AutoparkIntro, AutoparkUpgrade, AutoparkStar, Garbage, FirstStationUpgradesTracker, Girl, BadFuel, Shop,
    EndlessOffer, ManagerIntro, ManagerWinston, ManagerJoe, ManagerUpgrade, ManagerStagedChest, ManagerChest, ManagerProfit,
    ManagerRenovation, ManagerCompensation, ManagerLily, ShopFreeChestOnboarding, ShopFreeChestRework, ManagerCompensationChest,
    GeneralLeaderboard, BoardGame, GoldRush, GoldRushSoftShop, OregonTransition, OregonLevel1, OregonLevel2Dump, OregonLevel2Banner,
    OregonLevel3Pre, OregonLevel3Main, OregonLevel4Pre, OregonLevel4Main, OregonLevel5Pre, OregonLevel5Main, OregonLevel6Pre,
    OregonLevel6Middle, OregonLevel6Main, CaliforniaLevel1, CaliforniaLevel2Pre, CaliforniaLevel2Main, CaliforniaLevel3Pre,
    CaliforniaLevel3Main, CaliforniaLevel4Pre, CaliforniaLevel4Main, CaliforniaLevel5Pre, CaliforniaLevel5Main, CaliforniaLevel6Pre,
    CaliforniaLevel6Main, EvidenceBattlePass, NewHUD, MiniOrders, DailyChallenge, LevelEventsUnlock, OrdersMechanicStart, OrdersMechanicMid,
    OrdersMechanicEnd, OrdersRecipeUnlock,
}
