using Engine;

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
}
