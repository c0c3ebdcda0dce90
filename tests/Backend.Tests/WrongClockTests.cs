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

    /// <summary>What lies ahead would keep the next ones of its kind away until then.</summary>
    [Theory]
    [InlineData(20)]
    [InlineData(400)]
    [InlineData(-60)]
    public void After_a_visit_with_a_wrong_clock_the_player_has_the_events_and_offers_of_others(int days)
    {
        var twin = new TestGame("desktop");
        Start(twin);
        Start();
        _world.TurnClock(TimeSpan.FromDays(days));
        Join(Start());
        Start();
        _world.TurnClock(TimeSpan.FromDays(-days));

        for (var day = 1; day < 15; day++)
        {
            var (client, other) = (Start(), Start(twin));
            Assert.Equal((day, Kinds(other)), (day, Kinds(client)));
            Assert.Equal((day, Offers(other)), (day, Offers(client)));
            _world.Skip(TimeSpan.FromDays(1));
        }
    }

    /// <summary>Whoever first sees a season with a wrong clock would lose his steps on the day that the clock has shown.</summary>
    [Fact]
    public void A_climb_that_began_in_the_future_goes_on_until_its_event_ends()
    {
        const string season = "BBQ Season";
        _game.Playing.Add(season);
        for (; _world.Start(_game).Event.GetActiveEvent(season) is null; _world.Skip(TimeSpan.FromDays(1)))
            Start();
        _world.TurnClock(TimeSpan.FromDays(2));
        Start();
        _world.TurnClock(TimeSpan.FromDays(-2));
        Start().BbqOffer.AddCurrency(season, 5);
        _world.Skip(TimeSpan.FromDays(2));
        Assert.Equal(5, Start().BbqOffer.GetStateDetail(season)!.Currency);
    }

    LiveOpsProvider Start(TestGame? game = null)
    {
        game ??= _game;
        var client = _world.Start(game);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, game.Playing);
        client.Trigger.SaveState();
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

    static string Kinds(LiveOpsProvider client) => string.Join(", ", client.Event.GetActiveEvents().Select(state => state.ExternalId));

    /// <summary>Those that take turns.</summary>
    static string Offers(LiveOpsProvider client) =>
        string.Join(", ", client.Offer.GetActiveOffers().Where(state => state.Group.Id == "calendar").Select(state => state.Id));

    static string[] Prizes(LiveOpsProvider client) => [.. client.Mailbox.GetLeaderboardResults().Select(result => result.ReasonId)];

    void Collect(LiveOpsProvider client, List<string> paid)
    {
        foreach (var id in Prizes(client))
            _world.Wait(client.Mailbox.ClaimAsync(id, () => paid.Add(id)));
        _world.Play(minutes: .2);
    }
}
