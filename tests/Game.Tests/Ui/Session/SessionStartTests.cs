using Engine;

namespace Game.Tests;

/// <summary>Features that want to show something are called by what they show. The welcome sign is the game's own.</summary>
public sealed class SessionStartTests : IDisposable
{
    readonly Features _features = new();
    readonly MemoryStore _save = new();
    GameHost _game;

    public SessionStartTests() => Open();
    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_waits_for_the_player_comes_in_turn_at_the_start_and_after_each_pause()
    {
        _game.Play(1);
        Assert.Equal("DailyReward started", _features.Notes);

        // A pause changes nothing while the first round goes on.
        Pause();
        _features.DailyReward.SetResult();
        _game.Play(.1);
        Assert.Equal("DailyReward started, BoxOffer fails, WorkshopOffer started", _features.Notes);
        Pause();
        _game.Play(.1);
        Assert.Equal("DailyReward started, BoxOffer fails, WorkshopOffer started, DailyReward back, BoxOffer fails, WorkshopOffer back", _features.Notes);
        Assert.False(_game.Level!.Get<QueuedEventsController>().HasCurrentEvent);
    }

    [Fact]
    public void A_new_place_is_named_once_before_the_main_screen_comes()
    {
        _features.DailyReward.SetResult();
        Assert.Equal((false, true), (IsNamed(), CanUseScreen()));

        _game.Root!.Get<GameStats>().SetLevelNumber(1);
        _game.Restart();
        _game.EnterLevel();
        Assert.Equal((true, false), (IsNamed(), CanUseScreen()));
        _game.Play(4);
        Assert.Equal((false, true), (IsNamed(), CanUseScreen()));

        _game.Restart();
        _game.EnterLevel();
        _game.Play(.1);
        Assert.Equal((false, true), (IsNamed(), CanUseScreen()));
    }

    bool IsNamed() => _game.Runtime.Scenes.All<LevelLoadScreen>().Any();

    bool CanUseScreen()
    {
        _game.Play(.4);
        return _game.Runtime.Scenes.All<RoundButton>().Single(button => button.Icon == Icon.Gear).CanClick;
    }

    void Open()
    {
        _game = new(_save, modules: [.. GameModules.In(), _features], isWatched: false);
        _game.EnterLevel();
    }

    void Pause()
    {
        _game.Runtime.Application.Pause();
        _game.Runtime.Application.Resume();
    }

    sealed class Features : IGameModule
    {
        readonly List<string> _notes = [];

        public TaskCompletionSource DailyReward { get; } = new();
        public string Notes => string.Join(", ", _notes);

        public void Gameplay(ScopeBuilder services) => services
            .Instance<IGameStartEvent>(new Feature(this, GameStartEventType.WorkshopOffer, _ => Task.CompletedTask))
            .Instance<IGameStartEvent>(new Feature(this, GameStartEventType.DailyReward, token => DailyReward.Task.WaitAsync(token)))
            .Instance<IGameStartEvent>(new Feature(this, GameStartEventType.BoxOffer, _ => throw new InvalidOperationException("The box is empty")));

        sealed class Feature(Features all, GameStartEventType type, Func<CancellationToken, Task> show) : IGameStartEvent
        {
            public GameStartEventType EventType => type;

            public Task TryShow(GameStart start, CancellationToken token)
            {
                all._notes.Add($"{type} {(type == GameStartEventType.BoxOffer ? "fails" : start.IsInvokedFromAwake ? "started" : "back")}");
                return show(token);
            }
        }
    }
}
