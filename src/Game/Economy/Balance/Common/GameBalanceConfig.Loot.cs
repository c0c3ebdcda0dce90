namespace Game;

/// <summary>What the chests of managers hold.</summary>
public sealed partial class GameBalanceConfig
{
    readonly List<Pair<LootBoxType, LootParameters>> _managerParameters = [];

    /// <summary>What this document doesn't say of a chest, the one that came with the game does.</summary>
    /// <exception cref="KeyNotFoundException">Neither knows the chest.</exception>
    public IChestLootParameters GetLootParameters(LootBoxType chest) =>
        FindLoot(chest) ?? GameBalanceService.Packaged().FindLoot(chest)
            ?? throw new KeyNotFoundException($"The balance doesn't say what the chest {chest} holds.");

    LootParameters? FindLoot(LootBoxType chest) => _managerParameters.Find(pair => pair.Key == GetBalanceChestType(chest))?.Value;

    /// <summary>The legendary chests of all events are the same inside.</summary>
    static LootBoxType GetBalanceChestType(LootBoxType chest) =>
        chest is >= LootBoxType.tanks_legendary and <= LootBoxType.mafia_legendary ? LootBoxType.Legendary : chest;

    void CheckLoot(BalanceReport report)
    {
        foreach (var chest in _managerParameters.Where(pair => pair.Value.YBourbon < 1))
            report.AddError($"the most bourbon in the chest {chest.Key} is less than the least");
    }
}
