using static Game.Tests.OwnBackend;

namespace Events.Tests;

public sealed class WrongClockTests : IDisposable
{
    const string Kind = "Gold Rush";

    readonly OwnBackend _backend = new();
    readonly Newcomer _player;

    public WrongClockTests() => _player = _backend.Open(Newcomer.SaveOn(2));

    public void Dispose()
    {
        _player.Dispose();
        _backend.Dispose();
    }

    /// <summary>The player has bought the pass of one run, and drills that are kept in all runs.</summary>
    [Theory]
    [InlineData(21)]
    [InlineData(-21)]
    public void Two_runs_begin_once_each_and_keep_what_is_theirs_however_often_the_clock_is_wrong(int days)
    {
        Begin();
        Drills.Add(5);
        Mine.GetPass();
        Mine.Dig(new(2, 0));
        Turn(days);
        Begin();
        Assert.Equal((2, 0, false, true), (Live.Number, Drills.CurrentAmount, Mine.HasPass, Mine.IsNew));
        Drills.Add(7);
        _player.Get<RewardService>().ApplyRewardImmediate(new Reward(RewardId.CurrencyDrill, RewardType.Currency, 100).AsBought());

        for (var time = 0; time < 4; time++)
        {
            var isFirst = time % 2 == 0;
            Turn(isFirst ? -days : days);
            PlayUntil(_player.Game, () => Live.IsJoined.CurrentValue);
            Play(_player.Game, 3);
            Assert.Equal((2, isFirst ? 105 : 107, isFirst, !isFirst), (Live.Number, Drills.CurrentAmount, Mine.HasPass, Mine.IsNew));
        }
    }

    /// <summary>It would go on with what he has done in the run before it.</summary>
    [Fact]
    public void A_run_that_was_seen_too_early_is_new_when_its_day_has_come()
    {
        Turn(60);
        Begin();
        Turn(-60);
        for (var run = 0; run < 2; run++)
        {
            Begin();
            Mine.GetPass();
            Turn(30);
        }
        PlayUntil(_player.Game, () => Live.IsJoined.CurrentValue);
        Assert.False(Mine.HasPass);
    }

    /// <summary>The button of the race would say that a prize is being worked out, for as long as the clock was ahead.</summary>
    [Fact]
    public void A_race_that_was_joined_in_the_future_keeps_nobody_out_of_that_of_today()
    {
        foreach (var days in new[] { 21, -21 })
        {
            Turn(days);
            var race = _player.Begin(GeneralRace.Definition.ExternalId);
            race.JoinAsync().Detach();
            PlayUntil(_player.Game, () => race.IsJoined.CurrentValue);
            Play(_player.Game, 3);
            Assert.Equal(ResultState.None, _player.Get<GeneralRace>().Board.Results.State.CurrentValue);
        }
    }

    LiveEvent Live => _player.Get<EventCalendar>().Events.Single(live => live.Definition.ExternalId == Kind);
    GoldMine Mine => _player.Get<GoldMine>();
    BalanceProvider Drills => _player.Get<GameStats>().Get(RewardId.CurrencyDrill);

    void Begin()
    {
        _player.Begin(Kind).JoinAsync().Detach();
        PlayUntil(_player.Game, () => Live.IsJoined.CurrentValue);
        Play(_player.Game, 3);
    }

    void Turn(int days)
    {
        var clock = (SimulatedTime)_player.Game.Runtime.Clock.Provider;
        clock.SetUtcNow(clock.GetUtcNow().AddDays(days));
        _player.Game.Restart();
        _player.Game.EnterLevel();
    }
}
