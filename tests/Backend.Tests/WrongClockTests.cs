using LiveOps;

namespace Backend.Tests;

/// <summary>Within the game, the backend has no other clock than the machine's.</summary>
public sealed class WrongClockTests : IDisposable
{
    static readonly TimeSpan Ahead = TimeSpan.FromDays(40);

    readonly World _world = new(trustsMachineNames: true);
    readonly TestGame _game = new();

    public void Dispose() => _world.Dispose();

    /// <param name="collects">The player claims the prizes that he finds in the future.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_start_in_the_future_ends_no_race_and_takes_no_prize(bool collects)
    {
        // Until one race is over and he is in another.
        for (var day = 1; Prizes(Start()) is [] || Races(Start()) is []; day++)
        {
            Assert.True(day < 30);
            _world.Skip(TimeSpan.FromDays(1));
            Join(Start());
        }
        var (prizes, races, paid) = (Prizes(Start()), Races(Start()), new List<string>());

        _world.TurnClock(Ahead);
        var future = Start();
        if (collects)
            Collect(future, paid);
        _world.TurnClock(-Ahead);

        var client = Start();
        Assert.Equal(races, Races(client));
        Assert.Equal(prizes.Except(paid), Prizes(client));
        while (Races(client) is not [])
        {
            Collect(client, paid);
            _world.Skip(TimeSpan.FromDays(1));
            client = Start();
        }
        Collect(client, paid);
        Assert.Equal(prizes.Length + races.Length, paid.Distinct().Count());
        Assert.Equal(paid.Distinct(), paid);
    }

    /// <summary>Events that lie far ahead would keep the next ones of their kind away until then.</summary>
    [Fact]
    public void After_a_start_in_the_future_the_player_has_the_events_of_today()
    {
        Start();
        _world.TurnClock(TimeSpan.FromDays(20));
        Assert.NotEmpty(Start().Event.GetEvents());
        _world.TurnClock(TimeSpan.FromDays(-20));
        Assert.Empty(Start().Event.GetEvents());
    }

    LiveOpsProvider Start()
    {
        var client = _world.Start(_game);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, _game.Playing);
        return client;
    }

    void Join(LiveOpsProvider client)
    {
        foreach (var state in client.Event.GetActiveEvents().Where(state => state is { IsJoined: false, HasLeaderboard: true }))
        {
            Assert.True(_world.Wait(client.Event.JoinAsync(state)));
            _world.Wait(client.Event.SetScoreAsync(state, 300));
        }
    }

    static (int, double)[] Races(LiveOpsProvider client) =>
        [.. client.Event.GetActiveEvents().Where(state => state is { IsJoined: true, HasLeaderboard: true }).Select(state => (state.EvtId, state.Score))];

    static string[] Prizes(LiveOpsProvider client) => [.. client.Mailbox.GetLeaderboardResults().Select(result => result.ReasonId)];

    void Collect(LiveOpsProvider client, List<string> paid)
    {
        foreach (var id in Prizes(client))
            _world.Wait(client.Mailbox.ClaimAsync(id, () => paid.Add(id)));
        _world.Play(minutes: .2);
    }
}
