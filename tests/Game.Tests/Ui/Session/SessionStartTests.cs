namespace Game.Tests;

/// <summary>In the notes, features are named by what they show at the start.</summary>
public sealed class SessionStartTests : IDisposable
{
    readonly Features _features = new();
    readonly MemoryStore _save = new();
    GameHost _game;

    public SessionStartTests() => Open();
    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_waits_for_the_player_comes_in_turn_and_again_only_after_a_break()
    {
        _game.Play(1);
        Assert.Equal("GameEventsEndingAnnounce started", _features.Notes);

        // A pause changes nothing while the first round goes on.
        Pause();
        _features.Ending.SetResult();
        _game.Play(.1);
        Assert.Equal("GameEventsEndingAnnounce started, GameEventsStartAnnounce fails, NewUnlockedManagers started", _features.Notes);
        Pause();
        _game.Play(.1);
        Assert.EndsWith("NewUnlockedManagers started", _features.Notes);
        Pause(minutes: 6);
        _game.Play(.1);
        Assert.EndsWith("started, GameEventsEndingAnnounce back, GameEventsStartAnnounce fails, NewUnlockedManagers back", _features.Notes);
        Assert.False(_game.Level!.Get<QueuedEventsController>().HasCurrentEvent);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_next_window_covers_neither_what_the_player_has_taken_nor_what_he_opens_meanwhile(bool opens)
    {
        _game.Play(1);
        var ui = _game.Level!.Get<MUI>();
        var window = ui.ShowWindowByFade<AlertPopup>();
        _game.Play(1);
        window.Close();
        _game.Level!.Get<RewardService>().ApplyReward(new(RewardId.CurrencyGem, RewardType.Currency, 5), ui.GetWindow<GameScreen>().Node).Detach();
        _features.Ending.SetResult();
        Assert.True(CanUseScreen());
        if (opens)
            ui.ShowWindowByFade<SettingsPopup>(WindowOpenSource.Manual);
        Assert.Equal("GameEventsEndingAnnounce started", _features.Notes);
        _game.Play(3);
        Assert.Equal(!opens, _features.Notes.EndsWith("NewUnlockedManagers started"));
        if (opens)
            ui.CloseWindow<SettingsPopup>();
        _game.Play(1);
        Assert.EndsWith("NewUnlockedManagers started", _features.Notes);
    }

    [Fact]
    public void A_new_place_is_named_once_before_the_main_screen_comes()
    {
        _features.Ending.SetResult();
        Assert.Equal((false, true), (IsNamed(), CanUseScreen()));

        _game.Root!.Get<GameStats>().SetLevelNumber(1);
        _game.Restart();
        _game.EnterLevel();
        Assert.Equal((true, false), (IsNamed(), CanUseScreen()));
        _game.Play(4);
        Assert.Equal((false, true), (IsNamed(), CanUseScreen()));

        // The next round of the campaign leads here again.
        _game.Level!.Get<LevelUpService>().OnLevelUppedTo(1);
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

    void Pause(double minutes = 0)
    {
        _game.Runtime.Application.Pause();
        ((SimulatedTime)_game.Runtime.Clock.Provider).Advance(TimeSpan.FromMinutes(minutes));
        _game.Runtime.Application.Resume();
    }

    sealed class Features : IGameModule
    {
        readonly List<string> _notes = [];

        public TaskCompletionSource Ending { get; } = new();
        public string Notes => string.Join(", ", _notes);

        public void Gameplay(ScopeBuilder services) => services
            .Instance<IGameStartEvent>(new Feature(this, GameStartEventType.NewUnlockedManagers, _ => Task.CompletedTask))
            .Instance<IGameStartEvent>(new Feature(this, GameStartEventType.GameEventsEndingAnnounce, token => Ending.Task.WaitAsync(token)))
            .Instance<IGameStartEvent>(new Feature(this, GameStartEventType.GameEventsStartAnnounce, _ => throw new InvalidOperationException("The event is over")));

        sealed class Feature(Features all, GameStartEventType type, Func<CancellationToken, Task> show) : IGameStartEvent
        {
            public GameStartEventType EventType => type;

            public Task TryShow(GameStart start, CancellationToken token)
            {
                all._notes.Add($"{type} {(type == GameStartEventType.GameEventsStartAnnounce ? "fails" : start.IsInvokedFromAwake ? "started" : "back")}");
                return show(token);
            }
        }
    }
}
