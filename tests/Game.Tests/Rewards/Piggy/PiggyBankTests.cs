using Engine;
using Gallery;

namespace Game.Tests;

public class PiggyBankTests
{
    [Fact]
    public void Spent_gems_chests_and_upgrades_fill_it_until_its_offer_ends()
    {
        using var player = new Newcomer();
        var piggy = Start(player);
        Spend(player, 3);
        player.Get<RewardService>().ApplyReward(LootBoxType.rare.AsReward(RewardSource.Free)).Detach();
        player.OpenChests();
        Assert.Equal(30 + 25, piggy.GetStateDetail()!.Gems);

        player.Business(0).Unlock();
        player.Level.SetMoney(new(1e6));
        var upgrades = player.Ui.ShowWindowByFade<LevelUpgradeScreen>();
        player.Game.Play(3);
        player.Tap(player.Get<MLevelUpgrades>().UncompletedUpgrades.Select(upgrades.ButtonOf).OfType<Button>().MaxBy(button => button.Transform.Position.Y)!);
        player.Game.Play(3);
        Assert.Equal(30 + 25 + 5, piggy.GetStateDetail()!.Gems);

        player.Tap(upgrades.Node.All<PiggyBankIcon>().Single());
        player.WaitFor<PiggyBankScreen>();
        piggy.End();
        player.Game.Play(1);
        Assert.Null(player.Open<PiggyBankScreen>());
        Spend(player, 3);
        Assert.Equal(0, Start(player).GetStateDetail()!.Gems);
    }

    [Theory]
    [InlineData(0, 30)]
    [InlineData(1, 0)]
    public void What_is_spent_before_the_offer_is_known_again_is_kept_only_for_the_same_offer(int daysLater, int gems)
    {
        var save = new MemoryStore();
        DateTime end;
        using (var before = new Newcomer(save))
            end = Start(before).GetStateDetail()!.EndTime;
        using var player = new Newcomer(save);
        Spend(player, 3);
        var piggy = new SamplePiggy(end.AddDays(daysLater));
        player.Get<PiggyBankOfferService>().Attach(piggy);
        Assert.Equal(gems, piggy.GetStateDetail()!.Gems);
    }

    [Theory]
    [InlineData(1, 200, 200, true)]
    [InlineData(1, 430, 300, true)]
    [InlineData(2, 260, 260, false)]
    public void Breaking_it_pays_what_was_shown_and_keeps_what_came_in_meanwhile(int level, int gems, int paid, bool hasPresent)
    {
        using var player = new Newcomer();
        var piggy = Start(player, level, gems);
        player.Game.Play(1);
        player.Tap(player.Ui.Canvas.Node.All<RoundButton>().Single(button => button.Icon.Name == "PiggyCar" && button.IsRunning));
        player.Tap(player.WaitFor<PiggyBankScreen>().BuyButton);
        piggy.AddGems(40);
        Runtime.Current.Scenes.All<StoreSheet>().Single().Node.All<KitButton>()
            .Single(button => button.Node.All<Label>().Any(label => label.Text == "BUY FOR $2.99")).Click();
        player.Game.Play(5);

        Assert.Equal(paid, player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount);
        Assert.Equal((level + 1, gems + 40 - paid), (piggy.GetStateDetail()!.Level, piggy.GetStateDetail()!.Gems));
        Assert.Equal(hasPresent, player.Open<ManagerChestOpenScreen>() is not null);
    }

    [Fact]
    public void The_piggy_bank_of_an_earlier_version_is_taken_over_once()
    {
        using var player = new Newcomer();
        PrefsManager.SetString(PrefKeys.PiggyBankProgress, """{"Active":true,"SavedTime":"","Level":3,"LastCollectedAmount":120,"CollectedUpgrades":[1]}""");
        PrefsManager.SetInt(PrefKeys.PiggyBankCashInt, 5);
        Assert.Equal((3, 125), Start(player).GetStateDetail() is { } first ? (first.Level, first.Gems) : default);
        Assert.Equal(1, Start(player).GetStateDetail()!.Level);
    }

    static SamplePiggy Start(Newcomer player, int level = 1, int gems = 0)
    {
        var piggy = new SamplePiggy(player.Game.Runtime.Clock.UtcNow.AddDays(2), level, gems);
        player.Get<PiggyBankOfferService>().Attach(piggy);
        return piggy;
    }

    static void Spend(Newcomer player, int gems)
    {
        var purse = player.Get<GameStats>().Get(RewardId.CurrencyGem);
        purse.Add(gems);
        purse.Spend(gems);
    }
}
