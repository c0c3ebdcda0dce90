using Robot;

namespace Features.Tests;

public sealed class MiniOrdersLessonTests
{
    [Fact]
    public void The_first_companies_are_explained_once()
    {
        using var log = new ErrorLog();
        using var game = new GameHost(new MemoryStore(), seed: 1,
            modules: [.. GameModules.In().Where(module => module is not ITutorialModule or MiniOrdersLessonModule)], isWatched: false, withTutorials: true);
        Assert.False(IsTaught(game));

        game.Level!.Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 80);
        game.Level.Get<MLevelStats>().Stats.AddEmployee(StationType.GasStation, 0);
        Assert.True(IsTaught(game));
        game.Restart();
        Assert.False(IsTaught(game));
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void On_a_new_level_the_gates_are_locked_until_its_first_business_has_got_somewhere()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Game.Play(1.5);
        player.Ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.MiniOrders).Focus(GameScreenScrollElementType.MiniOrders, default).Detach();
        player.Game.Play(1);
        player.Tap(player.Get<MiniOrdersButton>().Button.Node);
        Assert.EndsWith("level 11", player.Tip);
        Assert.Null(player.Open<MiniOrdersWindow>());
    }

    static bool IsTaught(GameHost game)
    {
        game.EnterLevel();
        game.Play(22);
        var pupil = new Pupil(game);
        var isTaught = pupil.IsTaught;
        pupil.Attend();
        return isTaught;
    }
}
