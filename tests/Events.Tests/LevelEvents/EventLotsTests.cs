using Robot;

namespace Events.Tests;

public sealed class EventLotsTests
{
    [Fact]
    public void Each_business_brings_the_next_one_up_for_sale_and_its_workers_by_itself()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        Enter(player.Game, "swamp");
        player.HearTheNews();
        Assert.Equal(("0", 0), (ForSale(), Workers()));
        player.Tap(player.Business(2).Business.Site.Center);
        Assert.Equal("First Green Fuel, then Bayou Motel", player.Tip.ReplaceLineEndings(" "));

        player.Business(0).Unlock();
        Assert.Equal(("01", 1), (ForSale(), Workers()));
        while (player.Business(0).Building.CurrentLvl < 10)
            player.Business(0).Upgrade();
        Assert.Equal(2, Workers());

        player.Game.Restart();
        player.Game.EnterLevel();
        Enter(player.Game, "swamp");
        player.Game.Play(1);
        Assert.Equal(("01", 2), (ForSale(), Workers()));
        Assert.All(player.Business(0).Business.UniqueEmployees, worker => Assert.True(worker.IsUnpacked.Value));

        string ForSale() => string.Concat(Enumerable.Range(0, 6).Where(number => player.Business(number).BigUnlocked.Value));
        int Workers() => player.Business(0).Business.UniqueEmployees.Count;
    }

    /// <summary>The player uses no investor, no commercial and no token.</summary>
    [Theory, InlineData("tanks_playground"), InlineData("star_city"), InlineData("swamp"), InlineData("event_harbor"), InlineData("gem_quarry")]
    public void The_first_prize_of_every_pass_comes_within_five_minutes(string world)
    {
        using var game = new GameHost(Newcomer.SaveOn(1), seed: 1, isWatched: false);
        game.EnterLevel();
        Enter(game, world);
        var pass = game.Level!.Get<EventPasses>()[game.Level.Get<LevelEvents>().Here!];
        Assert.Equal(0, pass.Track!.Reached);
        new Visitor(game).Play(5);
        Assert.InRange(pass.Track.Reached, 1, 3);
    }

    [Fact]
    public void A_tap_on_the_next_prize_opens_its_chest_or_the_pass()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        Enter(player.Game, "swamp");
        player.HearTheNews();
        var next = player.Ui.GetWindow<LevelEventGameScreen>().Node.All<NextStep>().Single();
        var track = player.Get<EventPasses>()[player.Get<LevelEvents>().Here!].Track!;
        player.Tap(next.Node);
        player.WaitFor<PassScreen>();
        player.Close<PassScreen>();

        track.Earn(track.Steps[3].From);
        track.Note([.. Enumerable.Range(0, track.Reached).Select(step => new TrackPlace(step, 0))]);
        player.Tap(next.Node);
        player.Game.Play(1);
        Assert.Null(player.Open<PassScreen>());
        Assert.Contains(next.Node.All<Label>(includeInactive: false), label => label.Text == "Inside:");
    }

    static void Enter(GameHost game, string world)
    {
        game.Root!.Get<MSceneLoader>().LoadLevelEventLevel(game.Root!.All<IEventLevel>().Single(level => level.Id == world));
        game.EnterLevel();
    }
}
