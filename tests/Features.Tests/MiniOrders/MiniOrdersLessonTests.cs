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
