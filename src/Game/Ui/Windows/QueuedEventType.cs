namespace Game;

/// <summary>
/// What can take the screen for a while. One thing has it at a time; the others wait, the most urgent first. A plug-in keeps
/// its own beside its code: <c>static readonly QueuedEventType Turn = new(35);</c>
/// </summary>
/// <param name="priority">The higher, the earlier. Several kinds may share a number and still are different kinds.</param>
public sealed class QueuedEventType(int priority)
{
    /// <summary>The session begins: from 990 on.</summary>
    public static readonly QueuedEventType
        SaveTrouble = new(999), StartScreen = new(998), GameStart = new(996), StartTutorial = new(995);

    /// <summary>Things that happen once, and the screens of what the player earned: from 100 on.</summary>
    public static readonly QueuedEventType
        StarFlightAnimation = new(120), NewStarLevel = new(120), LootBoxOpeningFromProvider = new(105);

    /// <summary>Tutorials and the steps of stories: from 50 on.</summary>
    public static readonly QueuedEventType
        ShopTutorial = new(60), GirlTutorial = new(60), BadFuelTutorial = new(55), VaultTutorial = new(55), ManagerChestTutorial = new(55), BaseTutorial = new(51);

    /// <summary>Windows: the shop at 40, pages and places at 35, what belongs to one of them at 25, and what offers itself at 10.</summary>
    public static readonly QueuedEventType
        ShopScreen = new(40), LevelUpContext = new(35), LevelUpgradesScreen = new(35), VaultScreen = new(35), ManagersScreen = new(35),
        ManagersAssignScreen = new(35), InvestorScreen = new(35), SettingsScreen = new(35), NewLevelAnnouncement = new(35), DailyChallengeScreen = new(35),
        BoosterPopup = new(25), OregonMapWindow = new(25), CompensationPopup = new(25), HybridEventComingSoonPopup = new(10);

    public int Priority => priority;
}
