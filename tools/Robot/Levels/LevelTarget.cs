using Game;

namespace Robot;

/// <summary>What is planned for the numbers of a level. Everything else follows from it.</summary>
/// <param name="Number">The level's number, from 0 through all rounds.</param>
/// <param name="Cap">The highest level of its stations.</param>
/// <param name="Days">How long it takes a player who looks in four times a day.</param>
/// <param name="FirstHalf">
/// The part of its time that the first half of its stations' levels takes. The longer a level, the more: otherwise its last prices would take
/// minutes, and a level's end is to be its quickest part.
/// </param>
public sealed record LevelTarget(int Number, int Cap, double Days, double FirstHalf)
{
    public const int VisitsADay = 4, VisitMinutes = 8;

    /// <summary>
    /// The first round, and the first level once more without its lessons. The other levels of later rounds keep their numbers.
    /// The very first takes 25 minutes, so that the second begins on the same day.
    /// </summary>
    public static IReadOnlyList<LevelTarget> All { get; } =
    [
        new(0, 100, .78, .58), new(1, 100, 1.5, .45), new(2, 100, 2, .5), new(3, 100, 2.5, .55), new(4, 125, 3, .6), new(5, 150, 4, .7),
        new(6, 125, 4, .7), new(7, 125, 4.5, .7), new(8, 125, 5, .72), new(9, 150, 5.5, .73), new(10, 150, 6, .74), new(11, 200, 8, .76),
        new(12, 150, 6, .72), new(13, 150, 7, .735), new(14, 150, 7, .77), new(15, 175, 8, .8), new(16, 175, 8, .76), new(17, 200, 10, .84),
        new(18, 100, 1, .4),
    ];

    /// <summary>Minutes of play that the level takes.</summary>
    public double Minutes => Days * VisitsADay * VisitMinutes;

    public int Round => Number / Campaign.Levels.Count;

    /// <summary>The level's place within its round.</summary>
    public int Index => Number % Campaign.Levels.Count;

    /// <param name="range">"3" or "0-5".</param>
    public static IReadOnlyList<LevelTarget> In(string range)
    {
        var ends = range.Split('-').Select(int.Parse).ToArray();
        return [.. All.Where(level => level.Number >= ends[0] && level.Number <= ends[^1])];
    }
}
