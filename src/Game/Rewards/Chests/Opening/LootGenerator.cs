namespace Game;

/// <summary>Puts something of its own into every chest that the player opens: the currency of a season, the tokens of a leaderboard.</summary>
public interface IChestExtras
{
    /// <param name="parameters">How much of what may lie in this chest.</param>
    IEnumerable<Reward> GetExtras(IChestLootParameters parameters);
}

/// <summary>What the player is told of a closed chest of managers.</summary>
/// <param name="LegendaryChance">In percent; none where the chest can't hold one.</param>
public sealed record ChestPromise(ManagerResourceType Resource, ChestLootPreviewResult Loot, IReadOnlyList<Reward> Extras, int? LegendaryChance);

/// <summary>Knows what a chest may hold, and draws what it does. It gives nothing.</summary>
public sealed class LootGenerator(
    IChestNumbers numbers, MManagersInventory managers, LegendaryDrop legendaryDrop, Lazy<RewardService> rewards,
    Lazy<IEnumerable<IChestContents>> contents, IEnumerable<IChestExtras> extras)
{
    public bool CanFill(LootBoxData chest) => chest is ManagerLootBoxData || FindOwner(chest) is not null;

    /// <summary>What a feature has put into its chest, without rewards that can't be given at the moment.</summary>
    public IReadOnlyList<Reward> GetListedRewards(LootBoxData chest) => [.. Given(FindOwner(chest)?.GetRewards(chest.LootBoxType)), .. GetExtras(chest)];

    public ChestPromise GetPromise(LootBoxDataToOpen chest)
    {
        var parameters = Parameters(chest);
        var loot = ChestLootHelper.GetChestLootPreview(parameters, chest.ChestLevel, Candidates(chest), bonus: chest.Bonus);
        if (chest.LootBoxData is not DefiniteManagersLootBoxData definite)
            return new(parameters.ManagerResourceType, loot, GetExtras(chest.LootBoxData),
                chest.LootBoxData is EventLegendaryLootBoxData legendary ? legendaryDrop.GetChancePercent(legendary.Event) : null);
        var cards = Cards(definite).GroupBy(drop => drop.Card.Rarity, (rarity, drops) => (Rarity: rarity, Count: drops.Sum(drop => drop.Amount))).ToArray();
        return new(ManagerResourceType.Bourbon, new(definite.Bourbon ?? loot.BourbonMin, definite.Bourbon ?? loot.BourbonMax,
            cards.Sum(share => share.Count), [.. cards.Where(share => share.Rarity > ManagerRarity.Common)]), GetExtras(definite), null);
    }

    /// <summary>In the order in which it is shown.</summary>
    public IReadOnlyList<Loot> GenerateLootData(LootBoxDataToOpen chest) => chest.LootBoxData switch
    {
        DefiniteManagersLootBoxData definite =>
        [
            Given(ManagerResourceType.Bourbon.AsLoot(definite.Bourbon ?? ChestLootHelper.GetBourbonActual(Parameters(chest), chest.ChestLevel))),
            .. Cards(definite).Select(Given), .. GetExtras(definite).Select(Given),
        ],
        ManagerLootBoxData => [.. Roll(chest)],
        var listed => [.. Given(FindOwner(listed)?.Draw(chest)).Select(reward => new Loot(reward, LootMode.CacheAndApplyInTheEnd)), .. GetExtras(listed).Select(Given)],
    };

    /// <summary>What the chest holds for the seasons and leaderboards that are running.</summary>
    public IReadOnlyList<Reward> GetExtras(LootBoxData chest) => [.. extras.SelectMany(giver => giver.GetExtras(Parameters(chest)))];

    IEnumerable<Loot> Roll(LootBoxDataToOpen chest)
    {
        var parameters = Parameters(chest);
        var result = ChestLootHelper.GetChestLootResult(parameters, chest.ChestLevel, Candidates(chest), chest.Bonus);
        yield return Given(parameters.ManagerResourceType.AsLoot(result.BourbonActual));
        // The best comes last.
        foreach (var drop in result.Drops.OrderBy(drop => drop.Card.Rarity))
            yield return Given(drop);
        foreach (var extra in GetExtras(chest.LootBoxData))
            yield return Given(extra);
        if (chest.LootBoxData is EventLegendaryLootBoxData legendary && ManagersConfig.GetCardConfig(legendary.LegendaryManager) is { } card
            && legendaryDrop.TryDrop(legendary.Event))
            yield return Given((card, 1));
    }

    /// <summary>The managers that the chest can hold. Legends aren't among them in a legendary chest, which draws its own apart.</summary>
    IReadOnlyList<ManagerCardConfig> Candidates(LootBoxDataToOpen chest) =>
    [
        .. managers.GetUnlockedOrFoundCards(chest.CardsLevel, isEventBox: chest.LootBoxData.RewardContext != RewardContext.Everywhere)
            .Where(card => chest.LootBoxData is not EventLegendaryLootBoxData || card.Rarity <= ManagerRarity.Epic),
    ];

    IChestLootParameters Parameters(LootBoxDataToOpen chest) => Parameters(chest.LootBoxData);

    IChestLootParameters Parameters(LootBoxData chest) => numbers.GetLootParameters(chest.LootBoxType);

    IChestContents? FindOwner(LootBoxData chest) => contents.Value.FirstOrDefault(feature => feature.GetRewards(chest.LootBoxType) is not null);

    IReadOnlyList<Reward> Given(IReadOnlyList<Reward>? listed) => [.. rewards.Value.ReplaceAll(listed ?? []).Where(reward => !rewards.Value.IsRewardBlocked(reward))];

    Loot Given((ManagerCardConfig Card, int Amount) drop) =>
        new(new(RewardIdHelper.Managers[drop.Card.ID], RewardType.Manager, drop.Amount, RewardSource.LootBox), LootMode.Apply)
        {
            Manager = drop.Card, IsNew = !managers.IsCardFound(drop.Card),
        };

    static Loot Given(Reward reward) => new(reward, LootMode.Apply);

    static IEnumerable<(ManagerCardConfig Card, int Amount)> Cards(DefiniteManagersLootBoxData chest) =>
        chest.Cards.Select(drop => (ManagersConfig.GetCardConfig(drop.Id)!, drop.Amount));
}
