using R3;

namespace Game.Tests;

/// <summary>A reward is paid exactly once, wherever the game is cut off on the way.</summary>
public class ExactlyOnceTests
{
    const int StartMoney = 100;

    static readonly Reward Money = new(RewardId.Money, RewardType.Money, 1000);
    static readonly Reward Gems = new(RewardId.CurrencyGem, RewardType.Currency, 25);

    /// <summary>A reward that waits for the event in which it can be used.</summary>
    static readonly Reward Drills = new(RewardId.CurrencyDrill, RewardType.Currency, 7);

    /// <summary>The ways in which features give these three rewards.</summary>
    static readonly Dictionary<string, Action<RewardGame>> Ways = new()
    {
        ["at once"] = game => PrefsManager.Together(() =>
        {
            foreach (var reward in new[] { Money, Gems, Drills })
                game.Rewards.ApplyRewardImmediate(reward);
        }),
        ["together, promised first"] = game =>
        {
            Fly(game);
            game.Play(3);
        },
        ["with somebody who fails at the news"] = game =>
        {
            game.Rewards.Applied.Subscribe(_ => throw new InvalidOperationException());
            game.Rewards.ApplyRewardsSimultaneously([Money, Gems, Drills], _ => null).Detach();
        },
        ["in flight when the level ends"] = game =>
        {
            Fly(game);
            game.Play(1);
        },
        ["on the stage, before the player takes them"] = game =>
        {
            game.Get<RewardPresenter>().Show("all_yours", [Money, Gems, Drills]).Detach();
            game.Play(3);
        },
        ["taken from the stage"] = game =>
        {
            game.Get<RewardPresenter>().Show("all_yours", [Money, Gems, Drills]).Detach();
            game.Play(1);
            game.Get<MUI>().GetWindow<RewardsScreen>().Node.Find("tap")!.Require<Button>().Click();
            game.Play(4);
        },
        ["promised, never shown"] = game => PrefsManager.Together(() =>
        {
            foreach (var reward in new[] { Money, Gems, Drills })
                game.Rewards.Cache.Add(reward);
        }),
    };

    public static TheoryData<string> WayNames => [.. Ways.Keys];

    [Theory, MemberData(nameof(WayNames))]
    public void Whatever_was_promised_is_paid_once(string way)
    {
        var disk = new CrashingDisk();
        int before;
        using (var game = new RewardGame(disk, new CrashingDisk.Time()))
        {
            before = disk.States.Count;
            Ways[way](game);
        }
        Assert.True(disk.States.Count > before);
        foreach (var state in disk.States.Skip(before))
        {
            // The game is killed again during its second start.
            var second = new CrashingDisk(state);
            AssertPaid(second);
            foreach (var later in second.States)
                AssertPaid(new(later));
        }
    }

    [Fact]
    public void Cards_that_wait_for_their_show_or_are_in_it_are_given_once()
    {
        var disk = new CrashingDisk();
        int before;
        using (var player = new Newcomer(disk))
        {
            before = disk.States.Count;
            Reward[] rewards = [new(RewardId.ManagerRareRefuel, RewardType.Manager, 3), new(RewardId.CurrencyBourbon, RewardType.Currency, 40),
                new(RewardId.ManagerRareRefuel, RewardType.Manager, 2)];
            player.Get<RewardService>().ApplyRewardsSimultaneously(rewards, _ => player.Ui.Overlay).Detach();
            for (var shown = 0; shown < 2; shown++)
            {
                var screen = player.WaitFor<ManagerGivenCardsScreen>();
                PrefsManager.ForceSave();
                player.Tap(screen.Node);
            }
        }
        Assert.True(disk.States.Count > before + 2);
        foreach (var state in disk.States.Skip(before))
        {
            using var player = new Newcomer(new CrashingDisk(state));
            Assert.Equal((4, 40),
                (player.Get<MManagersInventory>().Cards.Single().Duplicates, player.Get<GameStats>().Get(RewardId.CurrencyBourbon).CurrentAmount));
        }
    }

    [Fact]
    public void A_star_level_pays_once_whenever_its_screen_is_cut_off()
    {
        var disk = new CrashingDisk();
        SafeDouble money;
        using (var player = new Newcomer(disk))
        {
            Patience.Until(() => player.Business(0).Building.CurrentLvl == 9, player.Business(0).Upgrade, 9);
            money = player.Level.Money.CurrentValue;
            disk.States.Clear();
            player.Business(0).Upgrade();
            var screen = player.WaitFor<ZoneUnlockedScreen>();
            PrefsManager.ForceSave();
            player.Tap("CLAIM");
            player.Game.Play(5);
            money += screen.Model.Reward.GetAmount();
            Assert.Equal(money, player.Level.Money.CurrentValue);
        }
        foreach (var state in disk.States)
        {
            using var player = new Newcomer(new CrashingDisk(state));
            Assert.Equal((10, money), (player.Business(0).Building.CurrentLvl, player.Level.Money.CurrentValue));
        }
    }

    static void Fly(RewardGame game)
    {
        game.ShowPanel(RewardId.Money);
        game.ShowPanel(RewardId.CurrencyGem);
        game.Rewards.ApplyRewardsSimultaneously([Money, Gems, Drills], _ => game.Get<MUI>().Overlay, addToCache: true, waitSimultaneously: true).Detach();
    }

    static void AssertPaid(CrashingDisk disk)
    {
        using var game = new RewardGame(disk, new CrashingDisk.Time());
        game.Get<RewardContextService>().OnContextStarted(RewardContext.GoldRush);
        Assert.Equal((StartMoney + 1000, 25, 7), (game.Level.CurrentAmount, game.Get(RewardId.CurrencyGem), game.Get(RewardId.CurrencyDrill)));
    }
}
