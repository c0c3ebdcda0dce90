namespace Game;

/// <summary>Works out what a chest promises, and draws what it holds.</summary>
public static class ChestLootHelper
{
    static Randomness Chance => Runtime.Current.Random;

    /// <param name="level">The managers' level on which the chest was given.</param>
    /// <param name="cards">Whom it can hold.</param>
    /// <param name="eventLootType">The currency of the season's event, while one runs.</param>
    /// <param name="bonus">Makes it larger, as a winning streak does.</param>
    public static ChestLootPreviewResult GetChestLootPreview(IChestLootParameters loot, int level, IReadOnlyList<ManagerCardConfig> cards,
        ManagerResourceType eventLootType = ManagerResourceType.None, ChestBonus bonus = default)
    {
        var total = cards.Count == 0 ? 0 : loot.Duplicates.At(level);
        var (least, most) = BourbonRange(loot, level, bonus);
        var eventLoot = loot.EventLoot.FirstOrDefault(pair => pair.Key == eventLootType);
        return new(least, most, bonus.MoreManagers(total), [.. Guaranteed(loot, total, cards).Select(share => (share.Rarity, bonus.MoreManagers(share.Count)))])
        {
            ResourceType = eventLoot?.Key ?? ManagerResourceType.None,
            EventLootAmount = bonus.MoreResource(eventLoot?.Value ?? 0),
            IsSpecialLoot = loot.IsSpecialLoot,
            BourbonFixedAmount = loot.IsSpecialLoot ? bonus.MoreResource(loot.FixedBourbonAmount) : 0,
            CardsAmount = loot.IsSpecialLoot ? [.. loot.CardsAmount.Select(pair => (pair.Key, bonus.MoreManagers(pair.Value)))] : [],
        };
    }

    /// <inheritdoc cref="GetChestLootPreview"/>
    public static ChestLootResult GetChestLootResult(IChestLootParameters loot, int level, IReadOnlyList<ManagerCardConfig> cards, ChestBonus bonus = default)
    {
        var preview = GetChestLootPreview(loot, level, cards, bonus: bonus);
        var drops = new OrderedDictionary<ManagerCardConfig, int>();
        foreach (var (rarity, count) in preview.DuplicatesGuaranteed)
            Add(Pick(cards, rarity)!, count);

        for (var left = preview.DuplicatesTotal - drops.Values.Sum(); left > 0; left--)
        {
            var rarity = DrawRarity(loot) is var drawn && Has(cards, drawn) ? drawn : ManagerRarity.Common;
            IReadOnlyList<ManagerCardConfig> choice = drops.Count < Math.Max(1, loot.MaxCards) ? cards : drops.Keys;
            Add(Pick(choice, rarity) ?? choice[0], 1);
        }
        return new(GetBourbonActual(loot, level, bonus), [.. drops.Select(drop => (drop.Key, drop.Value))]);

        void Add(ManagerCardConfig card, int count) => drops[card] = drops.GetValueOrDefault(card) + count;
    }

    /// <summary>From the least up to, but never reaching, the most.</summary>
    public static int GetBourbonActual(IChestLootParameters loot, int level, ChestBonus bonus = default)
    {
        var (least, most) = BourbonRange(loot, level, bonus);
        return Chance.Range(least, most);
    }

    static (int Least, int Most) BourbonRange(IChestLootParameters loot, int level, ChestBonus bonus)
    {
        var least = loot.Bourbon.At(level);
        return (bonus.MoreResource(least), bonus.MoreResource(Times(least, Math.Max(1, loot.YBourbon))));
    }

    /// <summary>Only rarities that can be found are promised.</summary>
    static IEnumerable<(ManagerRarity Rarity, int Count)> Guaranteed(IChestLootParameters loot, int total, IReadOnlyList<ManagerCardConfig> cards)
    {
        var promised = Times(total, loot.GuaranteedCardsPercent);
        var weights = loot.GuaranteedCardWeights.Where(weight => weight.Value > 0 && Has(cards, weight.Key)).ToList();
        if (weights.Count == 0 && promised > 0 && Has(cards, ManagerRarity.Rare))
            yield return (ManagerRarity.Rare, promised);

        var (sum, left) = (weights.Sum(weight => weight.Value), promised);
        foreach (var weight in weights.TakeWhile(_ => left > 0))
        {
            var count = Math.Min((int)MathF.Ceiling(promised * weight.Value / sum), left);
            left -= count;
            yield return (weight.Key, count);
        }
    }

    static ManagerRarity DrawRarity(IChestLootParameters loot)
    {
        var drawn = Chance.Range(0, loot.RandomCardWeights.Sum(weight => weight.Value));
        return loot.RandomCardWeights.FirstOrDefault(weight => (drawn -= weight.Value) < 0)?.Key ?? ManagerRarity.Common;
    }

    static ManagerCardConfig? Pick(IEnumerable<ManagerCardConfig> cards, ManagerRarity rarity) =>
        cards.Where(card => card.Rarity == rarity).ToList().RandomElement();
    static bool Has(IEnumerable<ManagerCardConfig> cards, ManagerRarity rarity) => cards.Any(card => card.Rarity == rarity);
    static int Times(int amount, float factor) => (int)MathF.Round(amount * factor);
}
