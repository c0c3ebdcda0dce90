using LiveOps;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>Which events a player meets when, if he plays twice a day.</summary>
public sealed class SixtyDaysTests
{
    [Fact]
    public void Events_come_in_their_order_one_of_each_row_and_a_visit_has_one_invitation_at_most()
    {
        using var backend = new OwnBackend();
        var calendar = BalanceDocuments.Read(PackagedBalance.Folder, DateTime.UnixEpoch).Balance.UnifiedBalance!.Event!;
        IGameModule[] absent = [new Worlds("GoldRushModule"), new Worlds("BoardGameModule"), .. Worlds.Absent];
        string[] real;
        using (var other = new Newcomer(null, absent))
            real = [.. other.Get<EventCalendar>().Events.Select(live => live.Definition.ExternalId)];
        // All other events are replaced by small ones, whose invitations need no lesson.
        using var player = backend.Open(Newcomer.SaveOn(2), [new SmallFair([.. calendar.RegularEvents!.Select(kind => kind!.ExternalId!).Distinct().Except(real)]), .. absent]);
        var begun = new List<string>();
        var seen = new HashSet<int>();
        var invitations = 0;
        WaitForClient(player.Game);
        for (var day = 1; day <= 60; day++)
        {
            for (var visit = 1; visit <= 2; visit++)
            {
                player.GoAway(day + visit == 2 ? .1 : visit == 1 ? 18 : 6);
                var count = CountInvitations(player);
                Assert.InRange(count, 0, 1);
                invitations += count;
            }

            var active = player.Get<EventCalendar>().Events.Where(live => live.State.CurrentValue == CalendarEventState.Active)
                .OrderBy(live => live.Definition.ExternalId, StringComparer.Ordinal).ToList();
            Assert.Equal(active.Count, active.DistinctBy(live => live.Run!.Settings.GroupIdHash).Count());
            foreach (var live in active.Where(live => seen.Add(live.Run!.EvtId)))
                begun.Add($"{day} {live.Definition.ExternalId}");
        }
        Assert.Equal(
            "3 Level Event (Tanks), 5 BBQ Season, 6 General Leaderboard, 7 StarCity, 9 Gold Rush, 11 SwampLouisiana, 13 General Leaderboard, " +
            "13 Rezar Idavuvaz, 15 EmpireOfCrime, 17 Boardgame, 19 GemExtraction, 20 General Leaderboard, 21 Duderod Ezed, 23 Card Madness, " +
            "23 Level Event (Tanks), 27 General Leaderboard, 27 StarCity, 29 BBQ Season, 29 Davadur Eredided, " +
            // From here on, all players have the same events.
            "33 EmpireOfCrime, 35 BBQ Season, 35 General Leaderboard, 37 Davadur Eredided, 37 GemExtraction, 42 Duderod Ezed, " +
            "42 General Leaderboard, 42 Level Event (Tanks), 43 Gold Rush, 46 StarCity, 48 Boardgame, 49 General Leaderboard, 49 Rezar Idavuvaz, " +
            "50 SwampLouisiana, 53 Card Madness, 54 EmpireOfCrime, 56 BBQ Season, 56 General Leaderboard, 58 Davadur Eredided, 58 GemExtraction",
            string.Join(", ", begun));
        Assert.Equal(begun.Count(name => !real.Any(name.EndsWith)), invitations);
    }

    static int CountInvitations(Newcomer player)
    {
        var count = 0;
        for (var second = 0; second < 40; second++)
        {
            Play(player.Game, 1);
            if (player.Ui.OpenedWindows is not [.., not GameScreen and var top])
                continue;
            count += top is FairInvitation { IsClosing: false } ? 1 : 0;
            top.CloseByFade();
        }
        return count;
    }
}
