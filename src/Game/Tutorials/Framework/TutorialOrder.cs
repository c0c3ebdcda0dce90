namespace Game;

/// <summary>The order in which tutorials wake. Of two that are equally urgent and due at once, the earlier one plays first.</summary>
public enum TutorialOrder
{
    Start, Scene, Mail, Road, PlayerNameUx, DailyRewardMechanic, AllProfit, Vault, AutoparkIntro, AutoparkUpgrade, AutoparkStar, Shop, Backyard,
    EndlessOffer, ManagerIntro, ManagerWinston, ManagerJoe, ManagerUpgrade, ManagerChest, ManagerProfit, ManagerRenovation, ManagerLily,
    ShopFreeChestOnboarding, Festival, UfoPass, GeneralLeaderboard, GoldRush, GoldRushTrade, BoardGame, CardMadness, CardMadnessShop, EvidenceBattlePass,
    MiniOrders, DailyChallenge,
    OrdersMechanicStart, OrdersMechanicMid, OrdersMechanicEnd, OrdersRecipeUnlock, OrdersShelf, EventPass, EventMachine, EventManagers, Detours,
}
