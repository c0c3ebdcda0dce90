using System.Text.RegularExpressions;
using R3;
using static Game.PrefKeys;

namespace Features.Tests;

/// <summary>One notices what one's cards do, wherever on the highway they do it.</summary>
public class VaultEffectTests
{
    [Fact]
    public void Cards_that_always_work_are_felt_everywhere_on_the_level()
    {
        using var player = new Newcomer();
        var vault = player.Get<VaultBuffsService>();
        Func<double>[] felt =
        [
            () => player.Get<OfflineEarning>().LongestPaidTime,
            () => player.Get<SInvestor>().Reward.GetValue(),
            () => player.Game.Level!.All<IWorkerSpeedFactor>().Aggregate(1d, (all, factor) => all * factor.Factor),
            () => player.Game.Level!.All<IAdBoostBonus>().Aggregate(1d, (all, bonus) => all * bonus.Duration * bonus.Income),
            () => player.Game.Level!.All<IStartMoney>().Sum(money => money.Amount.GetValue()) + 1,
        ];
        var before = felt.Select(measure => measure()).ToArray();
        string[] cards = [WallStreetBookVaultCard, AntiqueRadioVaultCard, WanderlustCompassVaultCard, MirroredShadesVaultCard, SunglassesVaultCard];
        vault.Give([.. cards.Select(card => vault[card])], RewardSource.Free);
        double[] factors = [1.04, 1.075, 1.03, 1.06, 1 + player.Get<ILevelFacts>().StartMoney.GetValue() * .1];
        Assert.Equal(factors, felt.Index().Select(measure => Math.Round(measure.Item() / before[measure.Index], 3)));
    }

    /// <summary>The player's cards always strike.</summary>
    [Fact]
    public void Lucky_cards_pay_twice_serve_at_once_and_bring_gems()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Serve(("game_balance", Certain()));
        player.Business(0).Unlock();
        player.Level.AddEmployee(player.Business(0).Business.Station, 0);
        player.Get<SUnpackingV1>().GetBoxUI(player.Business(0).Business.Station.Type)!.ForceClick();
        player.Level.AddVisitors(1);
        var (vault, business, gems, strikes) = (player.Get<VaultBuffsService>(), player.Business(0), player.Get<GameStats>().Get(RewardId.CurrencyGem), 0);
        player.Get<QuestEvents>().BuffActivated.Subscribe(_ => strikes++);
        vault.Give([vault[BourbonVaultCard], vault[HotDogVaultCard], vault[SaltGunVaultCard]], RewardSource.Free);

        var (begun, served, paid) = (0d, 0d, SafeDouble.Zero);
        player.Get<StationProcessor>().CarServing.Subscribe(_ => begun = player.Game.Runtime.Clock.Time);
        player.Get<StationProcessor>().IncomeGranted.Subscribe(_ => served = player.Game.Runtime.Clock.Time - begun);
        player.Get<SStationIncome>().Collected.Subscribe(pin => paid = pin.Amount);
        Patience.Until(() => paid > SafeDouble.Zero, () =>
        {
            player.Game.Play(1);
            player.Get<SStationIncome>().ForceHandCollect(business.Business);
        }, 60);
        Assert.Equal(business.Business.Income * 2.AsSafeDouble(), paid);
        Assert.InRange(served, 0, .4);

        Patience.Until(() => business.Building.Stars > 0, business.Upgrade, 60);
        Assert.Contains("Lucky gems: +3", player.Ui.Overlay.All<UIBuffBadge>(includeInactive: false).SelectMany(badge => badge.Node.All<Label>()).Select(label => label.Text));
        player.Game.Play(3);
        Assert.Equal(3, gems.CurrentAmount);
        Assert.InRange(strikes, 3, 9);
    }

    [Fact]
    public void Cars_pay_the_speed_camera_for_their_photos_as_long_as_it_stands()
    {
        using var player = new Newcomer(Newcomer.SaveOn(2));
        var (vault, camera) = (player.Get<VaultBuffsService>(), player.Get<FlashTrapRun>());
        vault.Give([vault[FlashTrapVaultCard]], RewardSource.Free);
        player.Business(0).Unlock();
        player.Level.AddVisitors(5);
        var before = player.Level.CurrentAmount;
        Assert.True(camera.Start());
        player.Game.Play(60);
        var photos = (player.Level.CurrentAmount - before) / camera.MoneyACar.GetValue();
        Assert.InRange(photos, 1, 10);
        Assert.False(camera.Start());
    }

    static string Certain() => Regex.Replace(new AssetLibrary(Assert.Fail).Load<string>("balance/game_balance.json")!.Replace("\"_version\": 1", "\"_version\": 9"),
        "(double_income|instant|station_reward|quest_reward);25;([0-9, ]+;){25}", "$1;1;100;");
}
