namespace Game;

/// <summary>A chest that the player has, and where he got it.</summary>
/// <param name="ChestLevel">Decides how much is in it.</param>
/// <param name="CardsLevel">Decides which managers can be in it.</param>
public sealed record LootBoxDataToOpen(LootBoxData LootBoxData, RewardSource LootBoxSource, int ChestLevel, int CardsLevel, LootBoxOpenMode LootBoxOpenMode)
{
    public ChestBonus Bonus { get; init; }

    /// <summary>A popup shows what the chest may hold before it opens, because the player hasn't seen that yet.</summary>
    public bool NeedPopupOpen =>
        LootBoxData is ManagerLootBoxData { LootBoxType: not LootBoxType.expedition }
        && LootBoxSource != RewardSource.QuestChapter && LootBoxSource != RewardSource.HardCurrency
        && LootBoxSource != RewardSource.LevelUp && LootBoxSource != RewardSource.StationLeft;

    /// <summary>A chest as the player would get it now.</summary>
    public static LootBoxDataToOpen Of(LootBoxData chest, RewardSource source, GameStats stats) =>
        new(chest, source, stats.ManagersLevel, stats.ManagersLevel,
            source == RewardSource.QuestChapter || source == RewardSource.VictorBackyardDigging ? LootBoxOpenMode.QueueWithAmount : LootBoxOpenMode.AllInventory);
}

/// <summary>How many chests are opened in one go. The numbers are stored.</summary>
public enum LootBoxOpenMode
{
    None = 0,

    /// <summary>As many as were just given.</summary>
    QueueWithAmount = 1,
    AllInventory = 2,
}
