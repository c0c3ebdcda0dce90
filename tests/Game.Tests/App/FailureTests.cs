using Robot;

namespace Game.Tests;

/// <summary>Whatever fails on the way into a level or out of it, the player is told and gets on.</summary>
public class FailureTests
{
    public enum Fault { RootService, BootStep, LevelService, WakeStep, TimedOutStep, SessionStep, SwitchStep }

    public enum Way { Start, NextLevel, Event }

    readonly FaultyModule _module = new();
    readonly TankFair _fair = new();

    [Theory]
    [InlineData(Fault.RootService, Way.Start)]
    [InlineData(Fault.BootStep, Way.Start)]
    [InlineData(Fault.LevelService, Way.Start)]
    [InlineData(Fault.WakeStep, Way.Start)]
    [InlineData(Fault.SessionStep, Way.Start)]
    [InlineData(Fault.SwitchStep, Way.NextLevel)]
    [InlineData(Fault.TimedOutStep, Way.NextLevel)]
    [InlineData(Fault.WakeStep, Way.Event)]
    public void A_failure_leads_to_a_message_and_a_second_try_with_the_same_save(Fault fault, Way way)
    {
        _module.Failing = way == Way.Start ? fault : null;
        using var game = Open();
        if (way != Way.Start)
        {
            game.EnterLevel();
            _module.Failing = fault;
            Leave(game, way);
        }

        Assert.Contains("the safe is stuck", Message(game));
        PrefsManager.SetInt(PrefKeys.LevelNumber, 0);
        _module.Failing = null;
        game.Tap("TRY AGAIN");
        game.EnterLevel();

        Assert.Equal(1, game.Root!.Get<GameStats>().LevelNumber);
        Assert.Equal((2, 1), (_module.Runs, _module.LivingRuns));
        Assert.Equal(RedCanyon.Plan, game.Level!.Get<LevelPlan>());
        Assert.Empty(game.Runtime.Scenes.All<SceneFader>());
    }

    [Fact]
    public void The_third_failure_in_a_row_offers_our_support()
    {
        _module.Failing = Fault.WakeStep;
        using var game = Open();
        for (var i = 0; i < 2; i++)
        {
            Assert.DoesNotContain("SUPPORT", Message(game));
            game.Tap("TRY AGAIN");
        }
        Message(game);
        game.Tap("SUPPORT");
        Assert.Contains("the safe is stuck", game.Runtime.Host.Clipboard);
    }

    [Fact]
    public void Whose_game_never_gets_past_its_first_picture_can_tell_our_support()
    {
        using var game = new Runtime();
        PrefsManager.Open(new MemoryStore(), game.Clock);
        var (screen, reports) = (new BootstrapScreen(), new List<string>());
        screen.FadeIn(default).Detach();
        screen.OfferSupport(report =>
        {
            reports.Add(report);
            return true;
        });
        game.Play(1);
        Assert.Single(screen.Node.All<KitButton>()).Click();
        Assert.Single(reports);
        PrefsManager.Dispose();
    }

    [Fact]
    public void A_service_that_fails_at_its_end_keeps_nothing_of_its_level_alive()
    {
        using var game = Open();
        game.EnterLevel();
        var (token, first, level) = (game.Level!.Linker.Token, game.Level.Get<Witness>(), game.Level.Get<ICurrentLevel>().Level);
        game.Level.Get<Safe>().FailsAtItsEnd = true;
        using var log = new ErrorLog();
        Leave(game, Way.NextLevel);
        game.EnterLevel();

        Assert.True(token.IsCancellationRequested && first.HasEnded && !level.Exists());
        Assert.Equal(2, log.Errors.Count);
    }

    [Fact]
    public void A_restart_during_a_restart_is_ignored()
    {
        using var game = Open();
        game.EnterLevel();
        game.Restart();
        game.Play(.1);
        game.Restart();
        game.EnterLevel();
        game.Play(1);
        Assert.Equal((2, 1), (_module.Runs, _module.LivingRuns));
    }

    GameHost Open() => new(Newcomer.SaveOn(1), modules: [.. GameModules.In(), _module, _fair], isWatched: false);

    void Leave(GameHost game, Way way)
    {
        var loader = game.Root!.Get<MSceneLoader>();
        if (way == Way.Event)
            loader.LoadLevelEventLevel(_fair.Event);
        else
            loader.LoadNextCoreLevel();
    }

    static string[] Message(GameHost game)
    {
        Patience.Until(() => game.Runtime.Scenes.Lasting.All<FailurePopup>().Any(), () => game.Play(.1), 100);
        game.Play(1);
        return [.. game.Runtime.Scenes.Lasting.All<FailurePopup>().Single().Node.All<Label>().Select(label => label.Text)];
    }

    sealed class FaultyModule : IGameModule
    {
        readonly List<Witness> _runs = [];

        public Fault? Failing { get; set; }
        public int Runs => _runs.Count;
        public int LivingRuns => _runs.Count(run => !run.HasEnded);

        public void Root(ScopeBuilder services) => services
            .Single(_ =>
            {
                _runs.Add(new());
                return _runs[^1];
            })
            .Single(_ => Pass(Fault.RootService))
            .Wake(BootStep.Ads, (Scope _) => Pass(Fault.BootStep))
            .Wake(SwitchStep.Migrations, (Scope _) => Pass(Fault.SwitchStep));

        public void Gameplay(ScopeBuilder services) => services
            .Single<Witness>()
            .Single(_ => Pass(Fault.LevelService))
            .Single<ILeavesEarly>(level => level.Get<Safe>())
            .Wake(GameplayStep.Income, (Scope _) => Pass(Fault.WakeStep))
            .Wake(GameplayStep.CameraEnable, (Scope _) => Pass(Fault.TimedOutStep))
            .Wake(SessionStep.StartMoneyService, (Scope _) => Pass(Fault.SessionStep));

        Safe Pass(Fault place) =>
            place != Failing ? new()
            : place == Fault.TimedOutStep ? throw new TaskCanceledException("the safe is stuck")
            : throw new InvalidOperationException("the safe is stuck");
    }

    sealed class Witness : IDisposable
    {
        public bool HasEnded { get; private set; }

        public void Dispose() => HasEnded = true;
    }

    sealed class Safe : ILeavesEarly, IDisposable
    {
        public bool FailsAtItsEnd { get; set; }

        public void PreDispose() => Dispose();

        public void Dispose()
        {
            if (FailsAtItsEnd)
                throw new InvalidOperationException("the safe won't close");
        }
    }
}
