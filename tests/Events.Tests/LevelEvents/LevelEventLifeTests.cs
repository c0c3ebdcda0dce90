using Robot;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>An event with a level of its own, from its invitation to the way home.</summary>
public sealed class LevelEventLifeTests : IDisposable
{
    const string Kind = "Card Madness";

    readonly OwnBackend _backend = new();
    readonly TankFair _fair = new(Kind);
    readonly CrashingDisk _disk = new(new Dictionary<string, object> { [PrefKeys.LevelNumber] = 1 });
    Newcomer _player;

    public LevelEventLifeTests() => Open(_disk);

    public void Dispose()
    {
        _player.Dispose();
        _backend.Dispose();
    }

    [Fact]
    public void The_player_is_invited_comes_and_goes_and_is_taken_home_at_the_end()
    {
        Assert.False(IsInvited());
        _player.Level.SetMoney(new(777));
        _player.Begin(Kind);
        Assert.NotNull(_player.Get<EventLegendaryChestsService>().GetShopChest());
        Assert.True(IsInvited());
        _player.Tap("LET'S GO!");
        Arrive("tank_fair");
        Assert.Contains(Kind, _player.Game.Root!.Get<ClientValueSource>().GetPlayingEventExternalIds());
        BuildTheRange();

        _player.Tap(_player.Open<LevelEventGameScreen>()!.ExitButton.Node);
        Arrive(RedCanyon.Plan.Id);
        Assert.Equal(777, _player.Level.CurrentAmount);
        Assert.False(IsInvited());
        // The card of a legendary manager leads to the events where he is found.
        _player.Get<ManagersScreenPresenter>().ShowPreview(ManagersConfig.GetCardConfig("manager_legendary_1")!, null);
        _player.Game.Play(1);
        _player.Tap("DETOURS");
        _player.WaitFor<DetoursScreen>();
        _player.Ui.GoBack();
        _player.Game.Play(1);
        var tank = _player.Get<Portraits>().Of(CarsConfig.Tanks.Pairs[0].Kind.Portrait);
        _player.Tap(_player.Ui.Canvas.Node.All<RoundButton>().Single(button => button.Icon == tank).Node);
        _player.WaitFor<DetoursScreen>();
        _player.Tap("PLAY");
        Arrive("tank_fair");
        Assert.True(_player.Business(0).Building.IsOpen);

        // After the game was killed, the player is at home, and all that he had there waits for him.
        PrefsManager.ForceSave();
        Open(new CrashingDisk(_disk.States[^1]));
        Arrive(RedCanyon.Plan.Id);
        Enter();
        Assert.True(_player.Business(0).Building.IsOpen);

        // Money for an absence that he hasn't claimed is worth nothing any more.
        _player.Ui.ShowModeledWindowByFade<OfflineIncomePopup, OfflineIncomePopupModel>(new(SafeDouble.One, 600, 7200));
        // The same goes for whatever he is busy with, so he hears of it at once.
        var hand = (Hand)_player.Game.Runtime.Input.Source!;
        hand.Press(new(100, 400));
        _player.Pass(TimeSpan.FromSeconds(Live.SecondsLeft.CurrentValue));
        _player.WaitFor<LevelEventTimeoutScreen>();
        hand.Release();
        _player.Game.Play(.1);
        Assert.Null(_player.Open<OfflineIncomePopup>());
        _player.Tap("BACK HOME");
        Arrive(RedCanyon.Plan.Id);
        Assert.Equal(777, _player.Level.CurrentAmount);

        Assert.False(IsInvited());
        _player.Begin(Kind);
        Assert.True(IsInvited());
        _player.Tap("LET'S GO!");
        Arrive("tank_fair");
        Assert.Equal((50, false), (_player.Level.CurrentAmount, _player.Business(0).Building.IsOpen));
    }

    /// <summary>The level ends only behind the curtain, and the backend's rules may ask about it until then.</summary>
    [Fact]
    public void On_the_way_home_the_level_still_knows_its_event()
    {
        _player.Game.EnterWorld("tank_fair");
        _player.Get<MSceneLoader>().ReturnFromLevelEventLevel();
        Assert.NotEmpty(_player.Game.Root!.Get<ClientValueSource>().GetStationCounts());
        _player.Game.EnterLevel();
    }

    [Fact]
    public void An_event_that_begins_before_the_players_eyes_is_announced_once()
    {
        _player.Begin(Kind);
        _player.WaitFor<LevelEventMainScreen>();
        _player.Press(Key.Escape);
        Play(_player.Game, 20);
        Assert.Null(_player.Open<LevelEventMainScreen>());
    }

    /// <summary>Players may stay there for days.</summary>
    [Fact]
    public void What_a_pass_pays_each_day_can_be_taken_in_the_events_world()
    {
        _player.Get<RewardService>().ApplyRewardImmediate(new(RewardId.GemPassWeek, RewardType.GemPass, 1));
        _player.Begin(Kind);
        Enter();
        var gems = _player.Get<GameStats>().Get(RewardId.CurrencyGem);
        var before = gems.CurrentAmount;
        _player.Tap(_player.Ui.Canvas.Node.All<RoundButton>().Single(button => button.Icon == Icon.Gem && button.Node.IsActive).Node);
        _player.Game.Play(3);
        Assert.Equal(60, gems.CurrentAmount - before);
    }

    [Fact]
    public void The_race_leads_to_the_pass()
    {
        _player.Begin(Kind);
        Enter();
        _player.Ui.ShowModeledWindowByFade<LeaderboardScreen, ILeaderboard>(_player.Get<LevelEventRaces>()[_fair.Event].Board);
        _player.Tap(_player.WaitFor<LeaderboardScreen>().Node.All<RoundButton>().Single(button => button.Icon == _fair.Event.Pass.Mark).Node);
        _player.WaitFor<PassScreen>();
        Assert.Null(_player.Open<LeaderboardScreen>());
    }

    [Theory]
    [InlineData(31, true)]
    [InlineData(29, false)]
    public void The_last_half_minute_lets_nobody_in(int secondsLeft, bool isIn)
    {
        _player.Begin(Kind);
        _player.Pass(TimeSpan.FromSeconds(Live.SecondsLeft.CurrentValue - secondsLeft - 1));
        Play(_player.Game, 1);
        _player.Get<LevelEventEntry>().Enter(_fair.Event).Detach();
        _player.Game.Play(3);
        Assert.Equal(isIn, _player.Game.Root!.Get<Whereabouts>().Event is not null);
        Assert.Equal(isIn, _player.Game.Level?.Get<MUI>().OpenedWindows.OfType<ConnectionPopup>().Any() != true);
    }

    [Fact]
    public void Without_its_server_the_player_waits_there_or_goes_home()
    {
        _player.Dispose();
        using var server = new OwnBackend(isHosted: true);
        using var player = _player = server.Open(Newcomer.SaveOn(1), [_fair, .. Worlds.Absent]);
        player.Begin(Kind);
        Enter();
        for (var loss = 0; loss < 2; loss++)
        {
            server.IsAway = true;
            var wait = player.WaitFor<LevelEventNoInternetBlocker>();
            Assert.DoesNotContain("BACK HOME", Texts(wait));
            server.IsAway = loss > 0;
            player.Game.Play(10);
            Assert.Equal(server.IsAway, player.Open<LevelEventNoInternetBlocker>() is not null);
        }
        player.Tap("BACK HOME");
        Arrive(RedCanyon.Plan.Id);
    }

    LiveEvent Live => _player.Get<LevelEvents>().Of(_fair.Event);

    void Open(IKeyValueStore save)
    {
        var now = _player is null ? null : (DateTimeOffset?)_backend.GetUtcNow();
        _player?.Dispose();
        _player = _backend.Open(save, [_fair, .. Worlds.Absent]);
        // A new game begins at the old time, but the backend's time has gone on.
        if (now > _backend.GetUtcNow())
            _backend.Ahead += now.Value - _backend.GetUtcNow();
        WaitForClient(_player.Game);
        Play(_player.Game, 3);
    }

    void Enter()
    {
        _player.Get<LevelEventEntry>().Enter(_fair.Event).Detach();
        Arrive("tank_fair");
    }

    void Arrive(string level)
    {
        PlayUntil(_player.Game, () => _player.Game.Root?.Find<MSceneLoader>() is { IsSceneLoading: false, Gameplay: not null } && _player.Get<LevelPlan>().Id == level, 60);
        // A sign tells the player where he is.
        _player.Game.Play(5);
    }

    /// <summary>Closes all other windows, and tells whether the event has invited the player.</summary>
    bool IsInvited()
    {
        _player.GoAway(.1);
        for (var second = 0; second < 15; second++)
        {
            Play(_player.Game, 1);
            if (_player.Open<LevelEventMainScreen>() is { IsClosing: false })
            {
                // He has a look before he taps.
                _player.Game.Play(1);
                return true;
            }
            if (_player.Ui.OpenedWindows is [.., not GameScreen and var top])
                top.CloseByFade();
        }
        return false;
    }

    void BuildTheRange()
    {
        _player.Tap(_player.Business(0).Business.Site.Center);
        _player.Tap("BUILD");
        Assert.True(_player.Business(0).Building.IsOpen);
    }

    static IEnumerable<string> Texts(Window window) => window.Node.All<Label>(includeInactive: false).Select(label => label.Text);
}
