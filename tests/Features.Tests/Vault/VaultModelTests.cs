using System.Text.Json.Nodes;
using R3;
using static Game.PrefKeys;

namespace Features.Tests;

/// <summary>What the player's cards are worth, and how they come, grow and go.</summary>
public class VaultModelTests
{
    [Theory]
    [InlineData("offline_time", 1.7f, "x1.7", 1.2f, 1.5f)]
    [InlineData("offline_time", 1, "x1", .8f)]
    [InlineData("instant", 75, "75%", 50f, 50f)]
    [InlineData("instant", 100, "100%", 100f, 30f)]
    [InlineData("worker_move_faster", 25, "25%", 10f, 15f)]
    public void Cards_that_do_the_same_add_up(string stat, float sum, string text, params float[] values)
    {
        var combined = VaultStats.Find(stat)!.Combine(values);
        Assert.Equal(sum, combined, 4);
        Assert.Equal(text, VaultStats.Find(stat)!.Format(combined));
    }

    [Fact]
    public void The_first_cards_come_in_their_order_and_all_is_there_after_a_restart()
    {
        var save = new MemoryStore();
        using (var player = new Newcomer(save))
        {
            var counted = 0;
            player.Get<QuestEvents>().CardAdding.Subscribe(cards => counted += cards);
            Assert.Equal([HotDogVaultCard], player.Get<VaultBuffsService>().Buy(VaultPack.One).Select(card => card.Key));
            Purse(player).Add(200);
            var pack = player.Get<VaultBuffsService>().Buy(VaultPack.Ten);
            Assert.Equal([OldTiresVaultCard, BourbonVaultCard, FinishFlagVaultCard, WallStreetBookVaultCard, GuitarVaultCard], pack.Take(5).Select(card => card.Key));
            Assert.Equal((20, 11), (Purse(player).CurrentAmount, counted));
            Purse(player).Spend(1);
            Assert.Empty(player.Get<VaultBuffsService>().Buy(VaultPack.One));
        }
        using var again = new Newcomer(save);
        var vault = again.Get<VaultBuffsService>();
        Assert.Equal(11, vault.Cards.Sum(card => card.Copies));
        Assert.Equal((1, 1, 1), (vault.Standing.Level, vault.Standing.Cards, vault.Gifts));
        Assert.Single(vault.TakeGift());
        Assert.Empty(vault.TakeGift());
    }

    [Fact]
    public void A_level_costs_copies_and_hammers_and_is_refused_without_them()
    {
        using var player = new Newcomer();
        var (vault, hammers) = (player.Get<VaultBuffsService>(), player.Get<GameStats>().Get(RewardId.CurrencyHammer));
        var (tires, camera) = (vault[OldTiresVaultCard], vault[FlashTrapVaultCard]);
        hammers.Nullify();
        Assert.False(vault.Upgrade(tires));
        vault.Give([tires, tires, tires], RewardSource.Free);
        Assert.False(vault.Upgrade(tires));
        hammers.Add(9);
        Assert.True(vault.Upgrade(tires));
        Assert.False(vault.Upgrade(tires));
        Assert.Equal((1, 2, 4), (tires.Level, tires.Copies, hammers.CurrentAmount));
        Assert.Equal(1.045f, vault.Stats[VaultStats.OfflineEarnings], 4);

        hammers.Add(100000);
        vault.Give([.. Enumerable.Repeat(tires, 200)], RewardSource.Free);
        Assert.Equal(23, Enumerable.Range(0, 40).Count(_ => vault.Upgrade(tires)));
        Assert.Equal((24, 202 - 107), (tires.Level, tires.Copies));

        vault.Give([camera], RewardSource.Free);
        Assert.False(vault.Upgrade(camera));
        player.Get<GameStats>().Get(RewardId.CurrencyChargingCell).Add(5);
        Assert.True(vault.Upgrade(camera));
    }

    [Fact]
    public void A_blueprint_melts_a_copy_of_each_of_its_cards_and_takes_the_last_one_along()
    {
        using var player = new Newcomer();
        var vault = player.Get<VaultBuffsService>();
        var postcard = vault[MonumentValleyPostcardVaultCard];
        vault.Give([postcard, postcard], RewardSource.Free);
        Assert.Equal((false, 2, false), (postcard.IsOwned, vault.GetBlueprints(postcard), vault.Forge(postcard)));

        var parts = vault.GetIngredients(postcard);
        vault.Give([.. parts, parts[0]], RewardSource.Free);
        vault.SetLevel(parts[1], 3);
        Assert.True(vault.Forge(postcard));
        Assert.Equal([true, true, false, false], parts.Select(part => part.IsOwned));
        Assert.Equal([1, 0, 0, 0], parts.Select(part => part.Copies));
        Assert.Equal((true, 1, false), (postcard.IsOwned, vault.GetBlueprints(postcard), vault.Forge(postcard)));
        Assert.Equal(1.1f, vault.Stats[VaultStats.OfflineEarnings] - vault.Cards.Where(card => card.IsOwned && card != postcard)
            .SelectMany(card => card.Gains).Where(gain => gain.Stat == VaultStats.OfflineEarnings).Sum(gain => gain.Now - 1), 4);
    }

    [Fact]
    public void Everything_that_the_vault_speaks_of_is_there()
    {
        using var player = new Newcomer();
        var vault = player.Get<VaultBuffsService>();
        var balance = player.Get<GameBalanceService>().BalanceConfig;
        Assert.Equal(35, vault.Cards.Count);
        Assert.All(vault.Cards, card =>
        {
            Assert.NotEmpty(card.Name.Localized());
            Assert.NotEmpty(card.Story.Localized());
            Assert.All(card.Gains, gain => Assert.Contains(gain.Stat.Format(gain.Now), gain.Stat.Describe(gain.Now)));
            Assert.All(card.Gains, gain => Assert.NotEqual(gain.Stat.Format(gain.Now), gain.Stat.Format(gain.Next)));
            Assert.Equal(card.IsForgeable ? 4 : 0, vault.GetIngredients(card).Distinct().Count());
            Assert.Equal(card.Reward, BackendIds.Of(LiveOps.VaultCardMap.Data.Single(row => row.Value == card.Name).Key));
        });
        Assert.All(Enumerable.Range(0, balance.LastVaultLevel + 1), level => Assert.Equal(100, balance.GetVaultCardProbabilities(level).Values.Sum(), 3));
        Assert.Equal(vault.Cards.Select(card => card.Key).Order(), player.Game.Root!.Get<IVaultNumbers>().Cards.Select(card => card.Key).Order());
    }

    /// <summary>Achievements and scenes ask for cards by name while a level wakes.</summary>
    [Fact]
    public void A_server_that_knows_no_cards_takes_none_away_and_whoever_has_its_document_can_go_on()
    {
        var document = JsonNode.Parse(new AssetLibrary(Assert.Fail).Load<string>("balance/game_balance.json")!)!;
        document["_version"] = 9;
        document["_vaultBuffsData"] = new JsonArray();
        foreach (var level in document["_vaultCardHammerPrices"]!.AsArray())
            level!["List"] = new JsonArray();
        var save = new MemoryStore();
        using (var player = new Newcomer(save))
            player.Serve(("game_balance", document.ToJsonString()));

        using var again = new Newcomer(save);
        Assert.Equal(9, again.Get<GameBalanceService>().BalanceConfig.Version);
        var vault = again.Get<VaultBuffsService>();
        Assert.Equal((35, 5), (vault.Cards.Count, vault.GetCost(vault[OldTiresVaultCard])!.Price));
    }

    [Fact]
    public void A_card_that_does_only_unknown_things_is_the_one_that_came_with_the_game()
    {
        var save = new MemoryStore();
        using (var player = new Newcomer(save))
            player.Serve(("game_balance", $$"""{ "_version": 9, "_vaultBuffsData": [{ "_id": "{{OldTiresVaultCard}}", "_data": "ufo_dur;1;2;" }] }"""));

        using var again = new Newcomer(save);
        Assert.Equal(9, again.Get<GameBalanceService>().BalanceConfig.Version);
        Assert.Equal(VaultStats.OfflineEarnings, again.Get<VaultBuffsService>()[OldTiresVaultCard].Gains.Single().Stat);
    }

    static BalanceProvider Purse(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyGem);
}
