using static Game.Tests.OwnBackend;

namespace Events.Tests;

/// <summary>Which events a player meets when, if he looks in twice a day.</summary>
public sealed class SixtyDaysTests
{
    /// <summary>By the names that the calendar has for them, with those of the rows that they take turns in.</summary>
    static readonly Dictionary<string, (string Name, char Row)> Kinds = new()
    {
        ["Level Event (Tanks)"] = ("Tanks", 'j'), ["StarCity"] = ("Stars", 'j'), ["SwampLouisiana"] = ("Swamp", 'j'), ["EmpireOfCrime"] = ("Harbor", 'j'),
        ["GemExtraction"] = ("Gems", 'j'), ["BBQ Season"] = ("Barbecue", 's'), ["Rezar Idavuvaz"] = ("Ufo", 's'), ["Duderod Ezed"] = ("Fest", 's'),
        ["Gold Rush"] = ("Gold", 'g'), ["Boardgame"] = ("Board", 'g'), ["Card Madness"] = ("Cards", 'g'), ["Davadur Eredided"] = ("Backyard", 'g'),
        ["General Leaderboard"] = ("Race", 'l'),
    };

    /// <summary>These are in the game already, with invitations of their own.</summary>
    static readonly string[] Real = ["General Leaderboard", "BBQ Season", "Duderod Ezed", "Rezar Idavuvaz", "Davadur Eredided"];

    [Fact]
    public void Events_come_in_their_order_one_of_each_row_and_a_visit_has_one_invitation_at_most()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), [new SmallFair([.. Kinds.Keys.Except(Real)]), new Worlds("BoardGameModule"), .. Worlds.Absent]);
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
                .OrderBy(live => Kinds.Keys.ToList().IndexOf(live.Definition.ExternalId)).ToList();
            Assert.Equal(active.Count, active.DistinctBy(live => Kinds[live.Definition.ExternalId].Row).Count());
            foreach (var live in active.Where(live => seen.Add(live.Run!.EvtId)))
                begun.Add($"{day} {Kinds[live.Definition.ExternalId].Name}");
        }
        Assert.Equal(
            "3 Tanks, 5 Barbecue, 6 Race, 7 Stars, 9 Gold, 11 Swamp, 13 Ufo, 13 Race, 15 Harbor, 17 Board, 19 Gems, 20 Race, 21 Fest, 23 Tanks, 23 Cards, " +
            "27 Stars, 27 Race, 29 Barbecue, 29 Backyard, " +
            // From here on as for everybody.
            "33 Harbor, 35 Barbecue, 35 Race, 37 Gems, 37 Backyard, 42 Tanks, 42 Fest, 42 Race, 43 Gold, 46 Stars, 48 Board, 49 Ufo, 49 Race, 50 Swamp, " +
            "53 Cards, 54 Harbor, 56 Barbecue, 56 Race, 58 Gems, 58 Backyard",
            string.Join(", ", begun));
        Assert.Equal(begun.Count(name => !Real.Any(kind => name.EndsWith(Kinds[kind].Name))), invitations);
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
