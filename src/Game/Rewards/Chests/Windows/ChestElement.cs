namespace Game;

/// <summary>What a chest may hold.</summary>
public sealed class ChestElement : Component
{
    const float RewardSize = 235;

    LootGenerator _generator;

    void Construct(LootGenerator generator) => _generator = generator;

    public void Show(LootBoxDataToOpen chest)
    {
        var kit = new Kit();
        Node.Add([.. chest.LootBoxData is ManagerLootBoxData ? Lines(kit, _generator.GetPromise(chest)) : Rewards(kit, chest.LootBoxData)]);
    }

    public void Clear() => Node.DestroyChildren();

    static IEnumerable<Node> Lines(Kit kit, ChestPromise promise)
    {
        // What the season's events get stands before the cards, and the race's trophies after them.
        var (loot, extras) = (promise.Loot, promise.Extras.ToLookup(extra => extra.ID == RewardId.CurrencyGeneralLeaderboardToken));
        List<Node> lines =
        [
            Line(promise.Resource.AsLoot(0), loot.BourbonMin == loot.BourbonMax ? $"{loot.BourbonMin:N0}" : $"{loot.BourbonMin:N0} - {loot.BourbonMax:N0}"),
            .. extras[false].Select(extra => Line(extra, extra.Amount)),
            kit.Stat(Icon.Cards, "loot_cards", $"x{loot.DuplicatesTotal}"),
            .. extras[true].Select(extra => Line(extra, extra.Amount)),
        ];
        if (promise.LegendaryChance is { } chance)
            lines.Insert(1, kit.Stat(Icon.Crown, "chest_legendary_chance", $"{chance}%"));
        foreach (var pair in lines.Chunk(2))
            yield return kit.Row(pair);
        if (loot.DuplicatesGuaranteed.Count == 0)
            yield break;
        yield return kit.SectionHeader("chest_guaranteed");
        yield return kit.Row(Kit.WideGap, [.. loot.DuplicatesGuaranteed.Select(share => Guaranteed(kit, share.Rarity, share.Count))]);

        Node Line(Reward reward, string amount) => kit.Stat(RewardLooks.Of(reward).Icon, reward.GetLootName(), amount);
    }

    static Node Guaranteed(Kit kit, ManagerRarity rarity, int amount)
    {
        var look = ManagersVisualConfig.GetColorConfig(rarity);
        return kit.Surface(Surfaces.Block(look.Tones, 33)).Sized(320, 140).With(
            kit.Icon(Icon.Cards, 100).At(Corner.Left, 14),
            kit.Value($"x{amount}", Letters.Outlined(60, look.Dark)).Fill(new(120, 8, 14, 58)),
            kit.Text($"{rarity}", Letters.Outlined(38, look.Dark)).Fill(new(120, 78, 14, 14)));
    }

    Node[] Rewards(Kit kit, LootBoxData chest)
    {
        var rewards = _generator.GetListedRewards(chest).AsCards().ByRarity().ToArray();
        return [kit.Grid(Math.Clamp(rewards.Length, 1, 4), RewardSize, RewardSize, [.. rewards.Select(reward => kit.RewardPreview(reward, RewardSize).Node)])];
    }
}

partial class Kit
{
    public ChestElement ChestElement() => Column().Node.Add<ChestElement>();
}
