using Engine;
using Game;

namespace Robot;

/// <summary>A player who has come to the second level, builds a little and then takes his hands off, with the game still open.</summary>
public static class RestDrill
{
    const double MinutesToFinish = 600;

    /// <summary>Minutes until every place holds a car that waits for a tap, and the fuel order that was begun is done.</summary>
    const double MinutesToSettle = 15;

    /// <summary>How often the game wrote its save while the player did nothing.</summary>
    public static int CountWrites(double minutes)
    {
        using var game = new GameHost(new MemoryStore(), seed: 1, isWatched: false, withTutorials: true);
        game.EnterLevel();
        var pupil = new Pupil(game);
        var school = new Schooling(game, pupil, new HandPickedCrew(game, pupil));
        school.Play(MinutesToFinish);
        school.MoveOn();
        new Schooling(game, pupil).Play(1);
        game.Play(MinutesToSettle * 60);
        PrefsManager.ForceSave();

        var writes = 0;
        PrefsManager.Saving += () => writes++;
        game.Play(minutes * 60);
        return writes;
    }
}
