using System.Globalization;

namespace Game.Tests;

/// <summary>The week begins on Monday, the 7th of January 2030.</summary>
public sealed class DailyChallengeClockTests
{
    [Theory]
    [InlineData("before midnight", 0, "01-09 12:00", "01-09 23:59", false, false, true)]
    [InlineData("after midnight", 0, "01-09 12:00", "01-10 00:01", true, false, true)]
    [InlineData("a half-hour zone just after midnight", 5.5, "01-09 00:05", "01-09 00:20", false, false)]
    [InlineData("the same on a Monday", 5.5, "01-07 00:05", "01-07 00:20", false, false)]
    [InlineData("a half-hour zone in the west, at midnight", -3.5, "01-09 23:50", "01-10 00:01", true, false)]
    [InlineData("a quarter-hour zone, on Sunday night", 5.75, "01-13 23:00", "01-14 00:01", true, true, true)]
    [InlineData("from Monday to Sunday", 9.5, "01-07 08:00", "01-13 23:59", true, false)]
    [InlineData("three weeks away", 0, "01-09 12:00", "01-30 12:00", true, true)]
    [InlineData("set back within the day", 5.5, "01-09 12:00", "01-09 00:01", false, false, true)]
    [InlineData("set back a day", 5.5, "01-09 12:00", "01-08 23:50", false, false, true)]
    [InlineData("set back into last week", -3.5, "01-07 12:00", "01-06 12:00", false, false)]
    public void Days_and_weeks_end_at_the_players_midnight(string _, double zoneHours, string first, string then,
        bool isNewDay, bool isNewWeek, bool isRunning = false)
    {
        var zone = TimeZoneInfo.CreateCustomTimeZone("there", TimeSpan.FromHours(zoneHours), "", "");
        var (time, save) = (new SimulatedTime(At(first), zone), Newcomer.SaveOn(2));
        IReadOnlyList<DailyChallengeMilestone> milestones;
        using (var game = Start())
        {
            var challenge = game.Level!.Get<MDailyChallengeEvent>();
            milestones = challenge.Progress.Daily.Milestones;
            challenge.Quests[0].GetReward();
            challenge.Progress.Add(120);
            challenge.Progress.ClaimAllAvailable(challenge.Progress.Daily);
            challenge.Progress.ClaimAllAvailable(challenge.Progress.Weekly);
            if (isRunning)
            {
                time.SetUtcNow(At(then));
                game.Play(1.1);
                Check(game);
            }
        }

        time.SetUtcNow(At(then));
        using var later = Start();
        Check(later);

        void Check(GameHost game)
        {
            var challenge = game.Level!.Get<MDailyChallengeEvent>();
            var (day, week) = (challenge.Progress.Daily, challenge.Progress.Weekly);
            Assert.Equal(isNewDay ? (0, false, false, false) : (120, true, true, true),
                (day.Tokens.CurrentValue, day.IsClaimed(3), challenge.Quests[0].WasRewardGot, day.Milestones.SequenceEqual(milestones)));
            Assert.Equal(isNewWeek ? (0, false, 2) : (120, true, 1), (week.Tokens.CurrentValue, week.IsClaimed(0), challenge.Progress.Week.Number));
            Assert.Equal((At(then) < At(first) ? At(first) : At(then)).Date.AddDays(1), day.End);
            Assert.Equal((DayOfWeek.Monday, TimeSpan.Zero), (week.End.DayOfWeek, week.End.TimeOfDay));
            Assert.InRange((week.End - day.End).TotalDays, 0, 6);
        }

        GameHost Start()
        {
            var game = new GameHost(save, time, seed: 1, isWatched: false);
            game.EnterLevel();
            return game;
        }

        DateTimeOffset At(string local) => new(DateTime.Parse($"2030-{local}", CultureInfo.InvariantCulture), zone.BaseUtcOffset);
    }

    /// <summary>From London to New York, with the game open at these hours of London's time.</summary>
    [Fact]
    public void A_journey_to_the_west_ends_no_day_before_its_midnight()
    {
        var save = Newcomer.SaveOn(2);
        foreach (var (hour, zone, medals) in new[] { (12, 0, 0), (21, -5, 120), (28, -5, 120), (30, -5, 0) })
        {
            var there = TimeZoneInfo.CreateCustomTimeZone("there", TimeSpan.FromHours(zone), "", "");
            using var game = new GameHost(save, new SimulatedTime(new DateTimeOffset(2030, 1, 9, 0, 0, 0, TimeSpan.Zero).AddHours(hour), there), seed: 1, isWatched: false);
            game.EnterLevel();
            var progress = game.Level!.Get<MDailyChallengeEvent>().Progress;
            Assert.Equal((hour, medals), (hour, progress.Daily.Tokens.CurrentValue));
            if (hour == 12)
                progress.Add(120);
        }
    }
}
