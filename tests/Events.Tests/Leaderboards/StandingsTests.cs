using System.Text;
using LiveOps;

namespace Events.Tests;

public sealed class StandingsTests
{
    static readonly IReadOnlyList<LeaderboardPrize> Prizes = [new() { From = 1, To = 1 }, new() { From = 2, To = 3 }, new() { From = 3, To = 4 }];

    /// <summary>The backend knows 100 points of the player. A, B, C and D have 400, 300, 200 and 100, and D had them first.</summary>
    [Theory]
    [InlineData(100, "A B C D me", 5, 1)]
    [InlineData(150, "A B C me D", 4, 0)]
    [InlineData(200, "A B C me D", 4, 0)]
    [InlineData(999, "me A B C D", 1, 0)]
    [InlineData(0, "A B C D me", 5, 101)]
    public void The_player_stands_where_his_points_of_now_put_him(double score, string order, int place, double toFourth)
    {
        var standings = Standings.Of([Row(3, 200), Row(1, 400), Row(2, 300), Row(4, 100), Row(5, 100)], Me(score))!;
        Assert.Equal(order, string.Join(' ', standings.Drivers.Select(driver => driver.Name)));
        Assert.Equal((place, toFourth), (standings.Me.Place, standings.PointsTo(Prizes[2])));
        Assert.Equal([1, 2, 3, 4, 5], standings.Drivers.Select(driver => driver.Place));
    }

    [Fact]
    public void Points_to_a_prize_are_exact_where_their_texts_look_alike() =>
        Assert.Equal(3001, Standings.Of([Row(1, 1_234_000), Row(5, 0)], Me(1_231_000))!.PointsTo(Prizes[0]));

    [Fact]
    public void One_unreadable_face_hides_nobody_and_a_part_of_a_long_ranking_keeps_its_places()
    {
        var bad = Row(1, 400);
        bad.PublicProfile = Encoding.ASCII.GetBytes("{nonsense");
        var standings = Standings.Of([bad, Row(1201, 300), Row(1202, 100)], Me(350, id: 1202))!;
        Assert.Equal([1, 1201, 1202], standings.Drivers.Select(driver => driver.Place));
        Assert.Equal((1201, ""), (standings.Me.Place, standings.Drivers[0].Profile._avt));
        Assert.Null(Standings.Of([bad], Me(1)));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(3, 1)]
    [InlineData(4, 2)]
    [InlineData(5, null)]
    [InlineData(0, null)]
    public void A_place_has_the_first_prize_that_covers_it(int place, int? prize) => Assert.Equal(prize is { } index ? Prizes[index] : null, Prizes.Of(place));

    static LeaderboardUserDto Row(int place, double score) => new() { UsrId = place, Nick = $"{(char)('A' + place - 1)}", Place = place, Score = score };

    static Driver Me(double score, int id = 5) => new(id, "me", 0, score, new()) { IsMe = true };
}
