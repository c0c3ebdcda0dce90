namespace Game.Tests;

public sealed class LevelStateTests : IDisposable
{
    readonly SavedGame _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>The services of a running level, woken in the game's order.</summary>
    Scope Start(LevelKeys keys)
    {
        var level = new TestLevel();
        var root = Scope.Create(new(), services =>
        {
            services.Instance(_game.Runtime).Instance(RemoteValues.With()).Single<MAnalytics>();
            new EconomyModule().Root(services);
            new GatesModule().Root(services);
        });
        var scene = root.Child(new(), services =>
        {
            new EconomyModule().Gameplay(services);
            new GatesModule().Gameplay(services);
            services.Instance(level, typeof(ILevelFacts), typeof(ILevelIncome)).Instance(new InvestorSettings()).Single<QueuedEventsController>().AddLevelState(keys);
        });
        WakeOrder.Run<GameplayStep>(scene, scene.Linker.Token).GetAwaiter().GetResult();
        return scene;
    }

    [Fact]
    public void A_level_of_an_event_runs_the_same_services_beside_the_campaign()
    {
        using (var campaign = Start(LevelKeys.Core))
            campaign.Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 15);

        using (var tanks = Start(LevelKeys.OfEvent("Tanks")))
        {
            Assert.Equal(0, tanks.Get<MLevelStats>().Stats.GetStat(StationType.GasStation).UpgradedLevelNumber.Value);
            _game.Play(60);
            Assert.InRange(tanks.Get<PlayTimeService>().PlayTime.CurrentValue, 59, 60);
        }

        _game.Time.Advance(TimeSpan.FromHours(1));
        using var again = Start(LevelKeys.Core);
        Assert.Equal(15, again.Get<MLevelStats>().Stats.GetStat(StationType.GasStation).UpgradedLevelNumber.Value);
        Assert.Equal(3660, again.Get<OfflineEarningTimer>().UnpaidTime, 0);
    }

    [Fact]
    public void A_level_at_rest_writes_nothing()
    {
        var saves = 0;
        using var level = Start(LevelKeys.Core);
        _game.Play(10);
        PrefsManager.Saving += () => saves++;

        _game.Play(600);

        Assert.Equal(0, saves);
    }
}
