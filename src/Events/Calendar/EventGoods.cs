namespace Events;

/// <summary>
/// The coins and chests that only one event gives. Saves, letters and offers need them in any level, even while the event isn't on. So each event has
/// a class for them beside its record; all such classes are found automatically.
/// </summary>
public abstract class EventGoods : IAddsTo<RewardId, RewardLook>, IAddsTo<RewardId, CurrencyStatsData.Data>, IAddsTo<LootBoxType, LootBoxData>
{
    IReadOnlyDictionary<RewardId, RewardLook> IAddsTo<RewardId, RewardLook>.Entries => Coins.ToDictionary(coin => coin.Id, coin => coin.Look);
    IReadOnlyDictionary<RewardId, CurrencyStatsData.Data> IAddsTo<RewardId, CurrencyStatsData.Data>.Entries => Coins.ToDictionary(coin => coin.Id, coin => coin.Data);
    IReadOnlyDictionary<LootBoxType, LootBoxData> IAddsTo<LootBoxType, LootBoxData>.Entries => Chests.ToDictionary(chest => chest.LootBoxType);

    protected virtual IEnumerable<EventCoin> Coins => [];

    protected virtual IEnumerable<LootBoxData> Chests => [];

    protected static RewardLook Rare(Sprite icon, string name) => new(icon, name) { Rarity = RarityLook.Rare };

    /// <summary>The six chests that every event with a level has.</summary>
    /// <param name="name">The beginning of their names.</param>
    protected static IEnumerable<LootBoxData> OfLevel(string name, RewardContext place) =>
        from size in new (string Id, string Name, ChestLook Look)[]
        {
            ("free", "chest_free", ChestLook.Wooden), ("common", "chest_common", ChestLook.Wooden), ("rare", "chest_rare", ChestLook.Blue),
            ("epic", "chest_epic", ChestLook.Violet), ("quest_small", "chest_chapter_small", ChestLook.Wooden), ("quest_big", "chest_chapter_big", ChestLook.Blue),
        }
        select new ManagerLootBoxData(Enum.Parse<LootBoxType>($"{name}_{size.Id}"), size.Name, size.Look) { RewardContext = place };
}
