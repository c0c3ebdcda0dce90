namespace Events;

/// <summary>
/// What only one event gives: its coins, and its chests. Saves, letters and offers know them in any level, and while the event isn't on. So each event
/// has a class for them beside its record, which is found by itself.
/// </summary>
public abstract class EventGoods : IAddsTo<RewardId, RewardLook>, IAddsTo<RewardId, CurrencyStatsData.Data>, IAddsTo<LootBoxType, LootBoxData>
{
    IReadOnlyDictionary<RewardId, RewardLook> IAddsTo<RewardId, RewardLook>.Entries => Coins.ToDictionary(coin => coin.Id, coin => coin.Look);
    IReadOnlyDictionary<RewardId, CurrencyStatsData.Data> IAddsTo<RewardId, CurrencyStatsData.Data>.Entries => Coins.ToDictionary(coin => coin.Id, coin => coin.Data);
    IReadOnlyDictionary<LootBoxType, LootBoxData> IAddsTo<LootBoxType, LootBoxData>.Entries => Chests.ToDictionary(chest => chest.LootBoxType);

    protected virtual IEnumerable<EventCoin> Coins => [];

    protected virtual IEnumerable<LootBoxData> Chests => [];

    protected static RewardLook Rare(Sprite icon, string name) => new(icon, name) { Rarity = RarityLook.Rare };

    /// <summary>Every level of an event has the same six.</summary>
    /// <param name="name">With which their names begin.</param>
    protected static IEnumerable<LootBoxData> OfLevel(string name, RewardContext place) =>
        from size in new (string Id, string Name, ChestLook Look)[]
        {
            ("free", "chest_free", ChestLook.Wooden), ("common", "chest_common", ChestLook.Wooden), ("rare", "chest_rare", ChestLook.Blue),
            ("epic", "chest_epic", ChestLook.Violet), ("quest_small", "chest_chapter_small", ChestLook.Wooden), ("quest_big", "chest_chapter_big", ChestLook.Blue),
        }
        select new ManagerLootBoxData(Enum.Parse<LootBoxType>($"{name}_{size.Id}"), size.Name, size.Look) { RewardContext = place };
}
