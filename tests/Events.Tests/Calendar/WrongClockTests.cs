using static Game.Tests.OwnBackend;

namespace Events.Tests;

public sealed class WrongClockTests : IDisposable
{
    const string Kind = "Gold Rush";
    const int FirstDrills = GoldRushGame.FirstDrills, Left = 5;

    readonly OwnBackend _backend = new();
    readonly Newcomer _player;

    public WrongClockTests() => _player = _backend.Open(Newcomer.SaveOn(2));

    public void Dispose()
    {
        _player.Dispose();
        _backend.Dispose();
    }

    [Fact]
    public void Two_runs_begin_once_each_however_often_the_clock_goes_ahead_and_back()
    {
        Begin();
        Turn(days: 21);
        Begin();
        Assert.Equal((2, FirstDrills), (Live.Number, Drills.CurrentAmount));
        Drills.Spend(FirstDrills - Left);

        for (var time = 0; time < 4; time++)
        {
            Turn(days: time % 2 == 0 ? -21 : 21);
            PlayUntil(_player.Game, () => Live.IsJoined.CurrentValue);
            Play(_player.Game, 3);
            Assert.Equal((2, Left), (Live.Number, Drills.CurrentAmount));
        }
    }

    LiveEvent Live => _player.Get<EventCalendar>().Events.Single(live => live.Definition.ExternalId == Kind);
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
