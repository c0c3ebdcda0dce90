using Engine;

namespace Game;

/// <summary>A closed chest in the light of its rarity, and below it what it may hold.</summary>
public sealed class ChestElement : Component
{
    const float StageWidth = 1010, StageHeight = 520, RewardSize = 235;

    LootGenerator _generator;

    void Construct(LootGenerator generator) => _generator = generator;

    public void Show(LootBoxDataToOpen chest)
    {
        var kit = new Kit();
        Node.Add(Stage(kit, chest.LootBoxData));
        Node.Add([.. chest.LootBoxData is ManagerLootBoxData ? Lines(kit, _generator.GetPromise(chest)) : Rewards(kit, chest.LootBoxData)]);
    }

    public void Clear() => Node.DestroyChildren();

    static Node Stage(Kit kit, LootBoxData chest)
    {
        var rarity = chest.LootBoxType.GetChestRarity();
        var model = Node.Ui("chest").At(Corner.Center, 0, 30).With(kit.ClosedChest(chest.Look.Model, 500).Stirring(new Wobble(.05f, 3, 2)));
        var ribbon = kit.Ribbon(chest.Name, rarity.Tones, rarity.Dark, 720).At(Corner.Bottom, Corner.Center, 0, 10);
        var stars = new (float X, float Y, float Size)[] { (-370, 130, 84), (-300, -70, 48), (350, 160, 56), (390, -20, 92) }
            .Select((star, i) => Node.Ui("star").At(Corner.Center, star.X, star.Y)
                .With(kit.Icon(Surfaces.Sparkle(0xFFFFFF), star.Size).Stirring(new Bounce(.4f, 1 + i * .37f))));
        Node[] parts = [model, ribbon, .. stars];
        var stage = Node.Ui("stage").Sized(StageWidth, StageHeight + 70).With(
            kit.Showcase(rarity, StageWidth, StageHeight).At(Corner.Top).With(parts));
        parts.PopIn(.1f, .1f, .4f).Link(stage);
        return stage;
    }

    static IEnumerable<Node> Lines(Kit kit, ChestPromise promise)
    {
        var loot = promise.Loot;
        List<Node> lines =
        [
            Line(promise.Resource.AsLoot(0), loot.BourbonMin == loot.BourbonMax ? $"{loot.BourbonMin}" : $"{loot.BourbonMin} - {loot.BourbonMax}"),
            kit.Stat(Icon.Cards, "loot_cards", $"x{loot.DuplicatesTotal}"),
            .. promise.Extras.Select(extra => Line(extra, extra.Amount)),
        ];
        if (promise.LegendaryChance is { } chance)
            lines.Insert(1, kit.Stat(Icon.Crown, "chest_legendary_chance", $"{chance}%"));
        foreach (var pair in lines.Chunk(2))
            yield return kit.Row(pair);
        if (loot.DuplicatesGuaranteed.Count == 0)
            yield break;
        yield return kit.SectionHeader("chest_guaranteed");
        yield return kit.Row([.. loot.DuplicatesGuaranteed.Select(share => Guaranteed(kit, share.Rarity, share.Count))]);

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
