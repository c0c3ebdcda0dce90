namespace Game.Tests;

public sealed class ChestLootTests : IDisposable
{
    readonly Runtime _runtime = new(seed: 1);

    public void Dispose() => _runtime.Dispose();

    [Theory]
    [InlineData(10, 0, 10)]
    [InlineData(10, 1, 45)]
    [InlineData(10, 60, 100)]
    [InlineData(12.5f, 0, 12)]
    [InlineData(13.5f, 0, 14)]
    public void Chests_grow_with_the_level_towards_a_limit(float first, int level, int amount) =>
        Assert.Equal(amount, new LootCurve(100, 100, first, -.5f, 1).At(level));

    [Theory]
    [InlineData("rounded up, first come first served", "Common=5 Rare=3 Epic=2", "Common Rare", "Common 4, Rare 1")]
    [InlineData("in another order", "Epic=2 Rare=3 Common=5", "Common Rare", "Rare 2, Common 3")]
    [InlineData("without weights", "", "Common Rare", "Rare 5")]
    [InlineData("without weights or rare managers", "", "Common Epic", "")]
    [InlineData("without any common manager", "Epic=1", "Epic", "Epic 5")]
    [InlineData("without any manager", "Rare=1", "", "")]
    public void A_chest_keeps_what_it_promises(string _, string weights, string rarities, string promised)
    {
        var loot = Loot(weights);
        var cards = ManagersConfig.CoreCards.Where(card => rarities.Contains(card.Rarity.ToString())).ToList();
        var preview = ChestLootHelper.GetChestLootPreview(loot, 0, cards);
        Assert.Equal(promised, string.Join(", ", preview.DuplicatesGuaranteed.Select(share => $"{share.Rarity} {share.Count}")));

        for (var i = 0; i < 100; i++)
        {
            var drops = ChestLootHelper.GetChestLootResult(loot, 0, cards).Drops;
            Assert.Equal(preview.DuplicatesTotal, drops.Sum(drop => drop.Amount));
            Assert.InRange(drops.Count, 0, loot.MaxCards);
            Assert.All(preview.DuplicatesGuaranteed,
                share => Assert.True(drops.Where(drop => drop.Card.Rarity == share.Rarity).Sum(drop => drop.Amount) >= share.Count));
        }
    }

    [Fact]
    public void A_larger_chest_gives_the_bourbon_that_it_shows()
    {
        var preview = ChestLootHelper.GetChestLootPreview(Loot(""), 0, ManagersConfig.CoreCards, bonus: new(200, 200));
        var drawn = Enumerable.Range(0, 500)
            .Select(_ => ChestLootHelper.GetChestLootResult(Loot(""), 0, ManagersConfig.CoreCards, new(200, 200)).BourbonActual).ToList();

        Assert.Equal((30, 60, 60), (preview.BourbonMin, preview.BourbonMax, preview.DuplicatesTotal));
        Assert.Equal((30, 59), (drawn.Min(), drawn.Max()));
    }

    [Fact]
    public void Cards_that_are_not_promised_come_by_their_weights()
    {
        var loot = Loot("", guaranteed: 0, managers: 20);
        var drops = Enumerable.Range(0, 500).SelectMany(_ => ChestLootHelper.GetChestLootResult(loot, 0, ManagersConfig.CoreCards).Drops).ToList();

        // There are no mythic managers, so their share falls to the common ones.
        Assert.InRange(drops.Where(drop => drop.Card.Rarity == ManagerRarity.Rare).Sum(drop => drop.Amount), 2800, 3200);
        Assert.DoesNotContain(drops, drop => drop.Card.Rarity > ManagerRarity.Rare);
    }

    static LootParameters Loot(string weights, double guaranteed = .25, int managers = 3) => Records.FromText<LootParameters>(FormattableString.Invariant($$"""
        {"_xACoeffBourbon":100,"_xBCoeffBourbon":100,"_xCCoeffBourbon":10,"_xDCoeffBourbon":-0.5,"_xECoeffBourbon":1,"_yBourbonCoefficient":2,
         "_xACoeffDuplicates":100,"_xBCoeffDuplicates":100,"_xCCoeffDuplicates":20,"_xDCoeffDuplicates":-0.5,"_xECoeffDuplicates":1,
         "_maxCardsAmount":{{managers}},"_guaranteedCardsPercentage":{{guaranteed}},
         "_guaranteedWeights":[{{Pairs(weights)}}],"_randomWeights":[{{Pairs("Common=6 Rare=3 Mythic=1")}}]}
        """));

    static string Pairs(string weights) => string.Join(',',
        weights.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('=')).Select(pair => $$"""{"_k":"{{pair[0]}}","_v":{{pair[1]}}}"""));
}
