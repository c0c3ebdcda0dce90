using R3;

namespace Events.Tests;

public sealed class UfoVisitTests
{
    /// <summary>From the second level to the first one of the next round. Before that, the first level has no visitors.</summary>
    public static IEnumerable<TheoryDataRow<int>> Levels => Enumerable.Range(1, Campaign.Levels.Count).Select(level => new TheoryDataRow<int>(level));

    [Theory]
    [MemberData(nameof(Levels))]
    public void On_each_level_the_visitors_take_served_cars_and_each_pays_once(int level)
    {
        using var player = Invite(level, out var visit);
        var (before, earned, known, served, passing) = (player.Level.CurrentAmount, 0d, new HashSet<TrafficCar>(), 0, 0);
        var (incomes, lanes) = (player.Get<SStationIncome>(), player.Get<ICurrentLevel>().Level.Node.All<SideLaneTraffic>().ToArray());
        using var watching = incomes.Collected.Subscribe(pin => earned += pin.Amount.GetValue());
        Assert.True(visit.Start());
        for (var second = 0f; second < 120; second += .2f)
        {
            player.Game.Play(.2);
            incomes.ForceHandCollect(player.Business(0).Business);
            foreach (var car in player.Get<Infos>().All<TrafficCar>().Concat(lanes.SelectMany(lane => lane.Cars)).Where(known.Add))
                car.RoadEnded.Where(_ => !car.MovableTransform.Node.ActiveSelf).Subscribe(_ => (served, passing) = car.IsPassing ? (served, passing + 1) : (served + 1, passing));
        }
        Assert.InRange(served, 1, 60);
        Assert.Equal(lanes.Length > 0, passing > 0);
        Assert.Equal(served + passing, (player.Level.CurrentAmount - before - earned) / visit.MoneyACar.GetValue(), .01);
    }

    /// <summary>Their time is over when it would have been without the scene.</summary>
    [Fact]
    public void Behind_a_scene_they_earn_nothing_and_their_time_runs_on()
    {
        using var player = Invite(2, out var visit);
        Assert.True(visit.Start());
        player.Game.Play(5);
        var saucer = player.Get<ICurrentLevel>().Level.Node.Children.Single(thing => thing.Name == "visitors");
        Assert.True(saucer.ActiveSelf);
        using (player.Get<IncomeBoostersPauseService>().Pause())
        {
            Assert.False(saucer.ActiveSelf);
            var (before, left) = (player.Level.CurrentAmount, visit.Left);
            player.Game.Play(60);
            Assert.Equal(before, player.Level.CurrentAmount);
            Assert.Equal(left.TotalSeconds - 60, visit.Left.TotalSeconds, 1.5);
        }
        player.Game.Play(60);
        Assert.Equal((OperationState.Running, true), (visit.State.CurrentValue, saucer.ActiveSelf));
        Assert.False(visit.Start());
        player.Pass(TimeSpan.FromSeconds(160));
        player.Game.Play(2);
        Assert.Equal(OperationState.Resting, visit.State.CurrentValue);
        visit.Wake();
        Assert.True(visit.Start());
    }

    /// <summary>When the visitors are called back, another trip can begin. Gems wake all resting guests at once.</summary>
    [Fact]
    public void At_the_rest_stop_they_are_sent_out_called_back_and_woken()
    {
        using var player = Invite(2, out var visit);
        player.Get<RewardService>().ApplyRewardImmediate(new(RewardId.VaultCardFlashTrap, RewardType.VaultCard, 1));
        player.Get<GameStats>().Get(RewardId.CurrencyGem).SetAtLeast(60);
        var (trap, gems) = (player.Game.Level!.All<TimedOperation>().Single(other => other != visit), player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount);
        Enter("WAVE");
        Assert.Equal((OperationState.Running, false), (visit.State.CurrentValue, trap.CanStart));
        Enter("CALL BACK");
        player.Tap("CALL BACK");
        player.Game.Play(1);
        Assert.Equal((OperationState.Resting, true), (visit.State.CurrentValue, trap.CanStart));
        Assert.Equal(600, visit.Left.TotalSeconds, 5.0);
        player.Tap("SET IT UP");
        player.Game.Play(1);
        Enter("45");
        Assert.Equal((OperationState.Ready, OperationState.Running, gems - 45), (visit.State.CurrentValue, trap.State.CurrentValue, player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount));

        void Enter(string button)
        {
            player.Ui.ShowWindowByFade<RestStop>();
            player.Game.Play(1);
            player.Tap(button);
            player.Game.Play(1);
        }
    }

    /// <summary>The call would cost him nothing, all day long. So he pays gems, like everybody else.</summary>
    [Fact]
    public void Who_needs_no_commercials_isnt_offered_one_at_the_rest_stop()
    {
        using var player = Invite(2, out var visit);
        player.Get<RewardService>().ApplyRewardImmediate(new(RewardId.ProgressBigBossBonus, RewardType.Progress, 3));
        visit.Start();
        visit.Stop();
        player.Ui.ShowWindowByFade<RestStop>();
        player.Game.Play(1);
        var labels = player.Open<RestStop>()!.Node.All<Label>(includeInactive: false).Select(label => label.Text).ToArray();
        Assert.Contains("45", labels);
        Assert.DoesNotContain("free".Localized(), labels);
    }

    /// <summary>No pack of the workshop holds the guests' cards.</summary>
    [Fact]
    public void A_free_room_says_where_its_guest_is_won()
    {
        using var player = Invite(2, out _);
        player.Ui.ShowWindowByFade<RestStop>();
        player.Game.Play(1);
        Assert.Single(player.Open<RestStop>()!.Node.All<Label>(), label => label.Text.Contains("prize in some event"));
    }

    /// <summary>Collectors of cars have no workshop, so they level the visitors' card in the rest stop.</summary>
    [Fact]
    public void Who_collects_cars_raises_the_guest_at_his_window()
    {
        var save = Newcomer.SaveOn(2);
        save.SetInt(PrefKeys.AutoparkVariant, (int)CollectionKind.Cars);
        using var player = Invite(save, out var visit);
        player.Get<RewardService>().ApplyRewardImmediate(new(RewardId.VaultCardSpaceInvaders, RewardType.VaultCard, 2));
        player.Get<RewardService>().ApplyRewardImmediate(new(RewardId.CurrencyChargingCell, RewardType.Currency, 20));
        var pay = visit.MoneyACar;
        player.Ui.ShowWindowByFade<RestStop>();
        player.Game.Play(1);
        player.Tap("LEVEL 1");
        player.Tap("UPGRADE");
        Assert.Equal((2, true), (visit.Card!.Level, visit.MoneyACar > pay));
    }

    static Newcomer Invite(int level, out UfoVisit visit) => Invite(Newcomer.SaveOn(level), out visit);

    static Newcomer Invite(MemoryStore save, out UfoVisit visit)
    {
        var player = new Newcomer(save);
        player.Get<RewardService>().ApplyRewardImmediate(new(RewardId.VaultCardSpaceInvaders, RewardType.VaultCard, 1));
        player.Business(0).Unlock();
        player.Level.AddEmployee(player.Business(0).Business.Station, 0);
        player.Get<SUnpackingV1>().GetBoxUI(player.Business(0).Business.Station.Type)!.ForceClick();
        player.Level.AddVisitors(5);
        visit = player.Get<UfoVisit>();
        return player;
    }
}
