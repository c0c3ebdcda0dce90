using LiveOps;
using static Game.Tests.OwnBackend;

namespace Offers.Tests;

public class PiggyBankTests
{
    [Fact]
    public void Spent_gems_chests_and_upgrades_fill_it_until_its_offer_ends()
    {
        using var player = new Newcomer();
        var piggy = Start(player);
        Spend(player, 30);
        player.Get<RewardService>().ApplyReward(LootBoxType.rare.AsReward(RewardSource.Free)).Detach();
        player.OpenChests();
        Assert.Equal(300 + 25, piggy.GetStateDetail()!.Gems);

        player.Business(0).Unlock();
        player.Level.SetMoney(new(1e6));
        var upgrades = player.Ui.ShowWindowByFade<LevelUpgradeScreen>();
        player.Game.Play(3);
        player.Tap(player.Get<MLevelUpgrades>().UncompletedUpgrades.Select(upgrades.ButtonOf).OfType<Button>().MaxBy(button => button.Transform.Position.Y)!);
        player.Game.Play(3);
        Assert.Equal(300 + 25 + 5, piggy.GetStateDetail()!.Gems);

        player.Tap(upgrades.Node.All<PiggyBankIcon>().Single());
        player.WaitFor<PiggyBankScreen>();
        player.Ui.ShowWindowByFade<PiggyBankInfoScreen>();
        player.Game.Play(1);
        Assert.NotNull(player.Open<PiggyBankInfoScreen>());
        piggy.End();
        player.Game.Play(1);
        Assert.Equal((null, null), (player.Open<PiggyBankScreen>(), player.Open<PiggyBankInfoScreen>()));
        Spend(player, 3);
        Assert.Equal(0, Start(player).GetStateDetail()!.Gems);
    }

    [Theory]
    [InlineData(0, 300)]
    [InlineData(1, 0)]
    public void What_is_spent_before_the_offer_is_known_again_is_kept_only_for_the_same_offer(int daysLater, int gems)
    {
        var save = new MemoryStore();
        DateTime end;
        using (var before = new Newcomer(save))
            end = Start(before).GetStateDetail()!.EndTime;
        using var player = new Newcomer(save);
        Spend(player, 30);
        var piggy = new SamplePiggy(end.AddDays(daysLater));
        player.Get<PiggyBankOfferService>().Attach(piggy);
        Assert.Equal(gems, piggy.GetStateDetail()!.Gems);
    }

    [Theory]
    [InlineData(1, 200, 200, true)]
    [InlineData(1, 200, 200, true, 2)]
    [InlineData(1, 430, 300, true)]
    [InlineData(2, 260, 260, false)]
    public void Breaking_it_pays_what_was_shown_and_keeps_what_came_in_meanwhile(int level, int gems, int paid, bool hasPresent, int boost = 1)
    {
        using var player = new Newcomer();
        if (boost > 1)
        {
            player.Get<GemBooster>().AddAmount(1, "test");
            player.Get<GemBooster>().TryActivate();
        }
        var piggy = Start(player, level, gems);
        TapPrice(player);
        Assert.Superset(new HashSet<string> { $"{paid * boost}", $"Break it now for {paid * boost} gems!" },
            player.Open<PiggyBankScreen>()!.Node.All<Label>().Select(label => label.Text).ToHashSet());
        piggy.AddGems(40);
        Runtime.Current.Scenes.All<StoreSheet>().Single().Node.All<KitButton>()
            .Single(button => button.Node.All<Label>().Any(label => label.Text == "BUY FOR $2.99")).Click();
        player.Game.Play(5);

        Assert.Equal(paid * boost, player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount);
        Assert.Equal((level + 1, gems + 40 - paid), (piggy.GetStateDetail()!.Level, piggy.GetStateDetail()!.Gems));
        Assert.Equal(hasPresent, player.Open<ManagerChestOpenScreen>() is not null);
    }

    [Fact]
    public void Escape_ends_the_payment_alone_and_Enter_never_begins_one()
    {
        using var player = new Newcomer();
        Start(player, 1, 200);
        TapPrice(player);
        player.Press(Key.Escape);
        player.Press(Key.Enter);
        Assert.Equal((true, false), (player.Open<PiggyBankScreen>() is not null, Runtime.Current.Scenes.All<StoreSheet>().Any()));
    }

    [Fact]
    public void Whoever_taps_again_while_his_payment_is_on_its_way_is_told_so()
    {
        using var player = new Newcomer();
        Start(player, 1, 200);
        var buy = TapPrice(player);
        TestShop.Answer(TestCard.Slow);
        player.Game.Play(10);
        player.Tap(buy);
        Assert.Equal("store_pending".Localized(), player.Tip.ReplaceLineEndings(" "));
    }

    [Fact]
    public void In_a_closed_store_nobody_is_told_to_break_it()
    {
        using var player = new Newcomer();
        player.Serve(("store_is_open", false));
        Start(player, 1, 200);
        TapPrice(player);
        Assert.Equal("store_closed".Localized(), player.Tip.ReplaceLineEndings(" "));
    }

    [Fact]
    public void The_piggy_bank_of_an_earlier_version_is_taken_over_once()
    {
        using var player = new Newcomer();
        PrefsManager.SetString(PiggyKeys.PiggyBankProgress, """{"Active":true,"SavedTime":"","Level":3,"LastCollectedAmount":120,"CollectedUpgrades":[1]}""");
        PrefsManager.SetInt(PrefKeys.PiggyBankCashInt, 5);
        Assert.Equal((3, 125), Start(player).GetStateDetail() is { } first ? (first.Level, first.Gems) : default);
        Assert.Equal(1, Start(player).GetStateDetail()!.Level);
    }

    [Fact]
    public void The_piggy_bank_of_the_backend_fills_and_a_payment_that_comes_before_the_backend_answers_breaks_it()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(1));
        var client = WaitForClient(player.Game);
        client.Offer.ForceStart("[Piggy]");
        Spend(player, 25);
        var gems = Purse(player).CurrentAmount;
        PlayUntil(player.Game, () => player.Open<LevelLoadScreen>() is null);
        player.Game.Play(3);

        // The button may stand behind the fold of its column.
        player.Ui.Canvas.Node.All<RoundButton>().Single(button => button.Icon.Name == "PiggyCar").Click();
        player.Tap(player.WaitFor<PiggyBankScreen>().BuyButton);
        var sheet = Runtime.Current.Scenes.All<StoreSheet>().Single().Node;
        Click(sheet, "store_card_Slow".Localized());
        Click(sheet, "BUY FOR $2.99");
        player.Game.Play(1);

        backend.IsAway = true;
        player.Game.Restart();
        player.Game.EnterLevel();
        Play(player.Game, 70);
        Assert.Equal(gems + 250, Purse(player).CurrentAmount);

        backend.IsAway = false;
        PlayUntil(player.Game, () => backend.Count("AddStoreTransactionDetailAsync") == 1);
        Assert.Equal(gems + 250, Purse(player).CurrentAmount);
        Assert.Equal(2, player.Get<PiggyBankOfferService>().Detail.CurrentValue!.Level);

        static void Click(Node sheet, string text) => sheet.All<Button>().Last(button => button.Node.All<Label>().Any(label => label.Text == text)).Click();
    }

    [Fact]
    public void Killed_at_any_moment_it_is_either_full_or_paid_out()
    {
        using var backend = new OwnBackend();
        var (disk, account) = (new CrashingDisk(new Dictionary<string, object> { [PrefKeys.LevelNumber] = 1, [PrefKeys.NewCardsShownLevel] = 1, [PurchaseBonusKeys.Given] = 2 }), new CrashingDisk());
        List<(IReadOnlyDictionary<string, object> Save, IReadOnlyDictionary<string, object> Account)> moments = [];
        int gems;
        using (var player = Open(disk, account))
        {
            player.Get<LiveOpsService>().Provider!.Offer.ForceStart("[Piggy]");
            Spend(player, 25);
            gems = Purse(player).CurrentAmount;
            player.Game.Play(1);
            foreach (var books in new[] { disk, account })
                books.Saved += () => moments.Add((disk.States[^1], account.States.LastOrDefault() ?? new Dictionary<string, object>()));
            player.Get<PiggyBankSale>().Buy().Detach();
            player.Game.Play(1);
            TestShop.Answer(TestCard.Good);
            Play(player.Game, 3);
        }
        Assert.NotEmpty(moments);
        foreach (var (save, books) in moments)
        {
            using var player = Open(new(save), new(books));
            Play(player.Game, 20);
            var isPaid = books.Count > 0;
            Assert.Equal((gems + (isPaid ? 250 : 0), isPaid ? 2 : 1), (Purse(player).CurrentAmount, player.Get<PiggyBankOfferService>().Detail.CurrentValue!.Level));
        }

        Newcomer Open(CrashingDisk save, CrashingDisk books)
        {
            var player = backend.Open(save, new Customer(books));
            WaitForClient(player.Game);
            PlayUntil(player.Game, () => player.Open<LevelLoadScreen>() is null);
            return player;
        }
    }

    static SamplePiggy Start(Newcomer player, int level = 1, int gems = 0)
    {
        var piggy = new SamplePiggy(player.Game.Runtime.Clock.UtcNow.AddDays(2), level, gems);
        player.Get<PiggyBankOfferService>().Attach(piggy);
        return piggy;
    }

    /// <summary>Goes to the bank by its button on the main screen.</summary>
    static KitButton TapPrice(Newcomer player)
    {
        player.Game.Play(1);
        player.Tap(player.Ui.Canvas.Node.All<RoundButton>().Single(button => button.Icon.Name == "PiggyCar" && button.IsRunning));
        var buy = player.WaitFor<PiggyBankScreen>().BuyButton;
        player.Tap(buy);
        return buy;
    }

    static void Spend(Newcomer player, int gems)
    {
        Purse(player).Add(gems);
        Purse(player).Spend(gems);
    }

    static BalanceProvider Purse(Newcomer player) => player.Game.Root!.Get<GameStats>().Get(RewardId.CurrencyGem);
}
