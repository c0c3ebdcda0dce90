using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>
/// A player's way through an event with a level, all with taps: in from its poster, home, back from its billboard, through a restart, and out with
/// the last prize.
/// </summary>
public sealed class WorldJourneyTests : IDisposable
{
    readonly OwnBackend _backend = new();
    Newcomer _player;

    public void Dispose()
    {
        _player.Dispose();
        _backend.Dispose();
    }

    [Fact]
    public void From_the_poster_to_the_last_prize_nothing_is_lost()
    {
        const string kind = "Level Event (Tanks)", place = "tanks_playground";
        var disk = new CrashingDisk(new Dictionary<string, object> { [PrefKeys.LevelNumber] = 2 });
        Open(disk);
        var home = _player.Get<LevelPlan>().Id;
        _player.Begin(kind);
        // The poster shows the three rarest prizes, and a tile that opens the list of all.
        var poster = _player.WaitFor<LevelEventMainScreen>();
        var others = poster.Node.All<RewardCard>().Last();
        Assert.Equal(3, poster.Node.All<RewardPreview>().Count());
        _player.Tap(others.Node);
        Assert.Equal(others.Text, $"+{_player.WaitFor<RewardsPreviewPopup>().Node.All<RewardPreview>().Count() - 3}");
        _player.Close<RewardsPreviewPopup>();
        _player.Tap("MY TURN!");
        Arrive(place);
        var steps = Pass.Track!.Steps;
        _player.Level.Add(steps[3].From);
        _player.Tap(_player.Business(0).Business.Site.Center);
        _player.Tap("BUILD");
        var quest = _player.Get<MLevelQuest>().QuestPresenter.ShownQuests[0];
        quest.ForceComplete();
        _player.Get<MLevelQuest>().QuestPresenter.Claim(quest);
        Play(_player.Game, 3);
        _player.OpenChests();
        var machine = _player.Get<MachineDoor>().Machine!;
        machine.Tokens.Add(machine.Price);
        Assert.NotNull(machine.Play());
        var (reached, score) = (Pass.Track.Reached, Pass.Score.CurrentValue);

        _player.Tap(_player.Open<LevelEventGameScreen>()!.ExitButton.Node);
        Arrive(home);
        ComeBack();
        // The game is killed during a lesson, and begins at home.
        PrefsManager.SetInt(LessonKeys.Running, 1);
        PrefsManager.ForceSave();
        Open(new CrashingDisk(disk.States[^1]));
        Arrive(home);
        ComeBack();
        Assert.Equal((true, reached), (_player.Business(0).Building.IsOpen, Pass.Track!.Reached));
        Assert.InRange(Pass.Score.CurrentValue, score, double.MaxValue);

        // He comes back after the end, and nobody offers him money that he could do nothing with.
        _player.GoAway(Live.SecondsLeft.CurrentValue / 3600);
        _player.WaitFor<LevelEventTimeoutScreen>();
        _player.Tap("BACK HOME");
        Arrive(home);
        var left = Pass.Track.Ready.Select(Pass.Track.GetReward).Where(reward => reward.ID == RewardId.CurrencyGem).Sum(reward => reward.GetIntAmount());
        PlayUntil(_player.Game, () => _player.Get<LevelEventRaces>()[Tanks].Board.Results.Next is not null);
        Assert.Contains(_player.Ui.GetWindow<GameScreen>().Node.All<Image>(includeInactive: false), image => image.Sprite == _player.Get<Portraits>().Of(Tanks.Visitor));
        var (gems, won) = (Gems, _player.Get<LevelEventRaces>()[Tanks].Board.Results.Next!.Prize!.Rewards.First(reward => reward.ID == RewardId.CurrencyGem).GetIntAmount());
        for (var second = 0; second < 60 && (_player.Get<LevelEventEnding>().Next is not null || _player.Open<HandingOver>() is not null); second++)
            GoOn();
        _player.OpenChests();
        Play(_player.Game, 5);
        Assert.Equal((gems + left + won, null), (Gems, _player.Get<LevelEventEnding>().Next));

        // The event log has all of it.
        string[] told = ["lte_quest_finished", "lte_slotmachine_roll", "lte_milestone_reached", "\"lte_milestone_level\":0", "lte_leaderboard_place", "lte_ftue_battle_pass_fail"];
        PlayUntil(_player.Game, () => string.Concat(_backend.Read("SELECT events FROM analytics_batch")) is var log && told.All(log.Contains), 120);

        void ComeBack()
        {
            _player.Get<LevelEventsButton>().Follow();
            _player.WaitFor<DetoursScreen>();
            _player.Tap("PLAY");
            Arrive(place);
        }
    }

    LevelEvent Tanks => _player.Get<LevelEvents>().All.First(one => one.Type == LevelEventType.Tanks);
    LiveEvent Live => _player.Get<LevelEvents>().Of(Tanks);
    EventPass Pass => _player.Get<EventPasses>()[Tanks];
    int Gems => _player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;

    /// <summary>Closes all that is shown at the event's end.</summary>
    void GoOn()
    {
        if (_player.Open<PassScreen>() is { IsClosing: false })
            _player.Tap("CLAIM");
        else if (_player.Open<LastChanceOfferPopup>() is { IsClosing: false })
            _player.Close<LastChanceOfferPopup>();
        else if (_player.Open<HandingOver>() is { IsClosing: false } host)
            _player.Tap(host.ClickHandler.Node);
        else if (_player.Open<RaceResultScreen>() is { IsClosing: false })
            _player.Tap("CLAIM");
        else if (_player.Open<DetoursScreen>() is { IsClosing: false })
            _player.Tap("CLAIM");
        else if (_player.Ui.OpenedWindows is [GameScreen])
            _player.Get<LevelEventsButton>().Follow();
        Play(_player.Game, 1);
    }

    void Open(IKeyValueStore save)
    {
        _player?.Dispose();
        _player = _backend.Open(save);
        WaitForClient(_player.Game);
        Play(_player.Game, 3);
    }

    void Arrive(string level)
    {
        PlayUntil(_player.Game, () => _player.Game.Root?.Find<MSceneLoader>() is { IsSceneLoading: false, Gameplay: not null } && _player.Get<LevelPlan>().Id == level, 60);
        _player.Game.Play(5);
    }
}
