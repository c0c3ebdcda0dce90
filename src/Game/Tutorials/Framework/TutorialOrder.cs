namespace Game;

/// <summary>The order in which tutorials wake. Of two that are equally urgent and due at once, the earlier one plays first.</summary>
public enum TutorialOrder
{
    Start, Victor, Mail, PlayerNameUx, DailyRewardMechanic, Agents, FakeWorkers, PreArrest, Arrest, AllProfit, Vault, AutoparkIntro,
    AutoparkUpgrade, AutoparkStar, Garbage, Girl, BadFuel, Shop, EndlessOffer, ManagerIntro, ManagerWinston, ManagerJoe, ManagerUpgrade,
    ManagerProfit, ManagerRenovation, ManagerLily, ShopFreeChestOnboarding, GeneralLeaderboard, OregonTransition, EvidenceBattlePass,
    MiniOrders, DailyChallenge, OrdersMechanicStart, OrdersMechanicEnd, OrdersRecipeUnlock, OrdersShelf,
}
