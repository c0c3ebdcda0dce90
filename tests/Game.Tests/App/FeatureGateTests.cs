namespace Game.Tests;

public sealed class FeatureGateTests
{
    [Theory]
    [InlineData(0, 0, 0, GateState.Hidden)]
    [InlineData(1, 0, 30, GateState.Locked)]
    [InlineData(1, 25, 0, GateState.Open)]
    [InlineData(2, 0, 0, GateState.Open)]
    public void Numbers_say_when_a_feature_opens_and_it_stays_open_when_they_change(int level, int first, int second, GateState expected)
    {
        var save = Newcomer.SaveOn(level);
        using var player = new Newcomer(save);
        var gate = player.Get<FeatureGates>().Of("daily-challenge");
        player.Level.SetStationLevel(player.Get<ILevelFacts>().Stations[0], first);
        player.Level.SetStationLevel(player.Get<ILevelFacts>().Stations[1], second);
        Assert.Equal(expected, gate.State.CurrentValue);

        player.Serve(("daily_challenge_from", new { Level = 9 }));
        Assert.Equal(expected, player.Get<FeatureGates>().Of("daily-challenge").State.CurrentValue);
    }

    /// <summary>The daily reward waits for the second business.</summary>
    [Theory]
    [InlineData(4, GateState.Hidden)]
    [InlineData(5, GateState.Locked)]
    [InlineData(15, GateState.Open)]
    public void Some_are_seen_a_while_before_they_open(int second, GateState expected)
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Level.SetStationLevel(player.Get<ILevelFacts>().Stations[1], second);
        Assert.Equal(expected, player.Get<FeatureGates>().Of("daily-reward").State.CurrentValue);
    }

    /// <summary>The calendar asks for this gate while the level is still being made.</summary>
    [Fact]
    public void An_event_can_wait_for_a_business_to_grow()
    {
        using var player = new Newcomer();
        player.Serve(("level_events_from", new { Level = 0, BusinessLevel = 10 }));
        var gate = player.Get<FeatureGates>().Of("level-events");
        Assert.Equal(GateState.Locked, gate.State.CurrentValue);
        player.Level.SetStationLevel(player.Get<ILevelFacts>().Stations[0], 10);
        Assert.True(gate.IsOpen);
    }

    [Fact]
    public void A_number_that_cant_be_read_opens_nothing()
    {
        using var player = new Newcomer();
        player.Serve(("vault_from", "soon"));
        Assert.Equal(GateState.Hidden, player.Get<FeatureGates>().Of("vault").State.CurrentValue);
    }

    [Fact]
    public void A_visit_begins_after_more_than_five_minutes_away_and_a_clock_set_back_begins_no_day()
    {
        using var player = new Newcomer();
        player.Game.Play(120);
        player.GoAway(hours: .05);
        player.GoAway(hours: 1);
        player.Game.Play(1);
        var visits = player.Get<Visits>();
        Assert.Equal((1, 2, 2), (visits.Day, visits.Number, Math.Round(visits.Minutes)));

        player.GoAway(hours: 48);
        player.Pass(TimeSpan.FromHours(-30));
        player.Game.Play(61);
        Assert.Equal((3, 1, 1), (visits.Day, visits.Number, Math.Round(visits.Minutes)));
        player.Game.Restart();
        player.Game.EnterLevel();
        player.Game.Play(2);
        Assert.Equal((3, 1), (player.Get<Visits>().Day, player.Get<Visits>().Number));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(400)]
    public void Whose_clock_was_ahead_has_his_next_day_with_the_next_midnight(int daysPlayed)
    {
        using var player = new Newcomer();
        player.Pass(TimeSpan.FromDays(daysPlayed));
        player.Game.Play(2);
        ((SimulatedTime)player.Game.Runtime.Clock.Provider).SetUtcNow(player.Game.Runtime.Clock.UtcNow.AddDays(-400));
        // By then the clock is believed.
        for (var second = 0; second < 320; second++)
            player.Game.Runtime.Step(1);
        Assert.Equal(daysPlayed + 1, player.Get<Visits>().Day);
        player.GoAway(hours: 24);
        player.Game.Play(2);
        Assert.Equal((daysPlayed + 2, 1), (player.Get<Visits>().Day, player.Get<Visits>().Number));
    }

    /// <summary>A player who plays past midnight still has the first visit of the new day before him.</summary>
    [Fact]
    public void A_visit_that_goes_on_after_midnight_belongs_to_the_day_before()
    {
        using var player = new Newcomer();
        var visits = player.Get<Visits>();
        var minutes = player.Get<FairClock>().UntilMidnight.TotalMinutes;
        player.GoAway((minutes - 1) / 60);
        for (var second = 0; second < 90; second++)
            player.Game.Runtime.Step(1);
        Assert.Equal((2, 0), (visits.Day, visits.Number));
        player.GoAway(hours: 20);
        player.Game.Play(1);
        Assert.Equal((2, 1), (visits.Day, visits.Number));
    }
}
