using Game;

namespace Robot;

/// <summary>How a player came through a level.</summary>
/// <param name="Purchases">All purchases with their moments, in seconds in which the player had the screen to himself.</param>
/// <param name="Managers">By how much managers multiplied each station's income in the end.</param>
public sealed record LevelRecord(
    LevelTarget Level, bool IsDone, double Days, int Stars, IReadOnlyList<(double Time, string Name)> Purchases, IReadOnlyList<float> Managers, Diary Diary)
{
    public const string Header = "level                      days  target  purchases  longest wait in each third, s  stars  second station, min  managers";

    /// <summary>The length of the level against the planned one: 1 when it took just as long.</summary>
    public double Length => Days / Level.Days;

    /// <summary>
    /// Whether the player has to wait too long at the end, which is meant to be a level's quickest part. On the first level, nobody should wait
    /// for more than ten seconds, or twelve when the cars come unluckily.
    /// </summary>
    public bool EndsSlowly => IsSlow(LastWait);

    /// <summary>The longest wait for a purchase in the last third, in seconds.</summary>
    public double LastWait => LongestWaits()[^1].Seconds;

    public bool IsSlow(double lastWait) => Math.Round(lastWait) > (Level.Number == 0 ? 12 : 60);

    /// <summary>The purchase after that wait.</summary>
    public string LastWish => LongestWaits()[^1].For;

    /// <summary>The minute in which the second station opened.</summary>
    double SecondStation => Diary.When($"{Campaign.Level(Level.Number).Plots[1].Business} opens");

    public override string ToString() =>
        $"{Level.Number} {Campaign.Level(Level.Number).Id,-23}{Days,6:F2}{Length - 1,8:+0%;-0%;0%}{Purchases.Count,11}"
        + string.Concat(LongestWaits().Select(wait => $"{wait.Seconds,10:F0}"))
        + $"{Stars,8}{SecondStation,21:F1}  {string.Join(" ", Managers.Select(factor => $"x{factor:0.#}"))}{(IsDone ? "" : "  NOT FINISHED")}";

    /// <summary>The longest wait for a purchase in each third of the level.</summary>
    List<(double Seconds, string For)> LongestWaits()
    {
        var waits = Purchases.Zip(Purchases.Skip(1)).ToLookup(
            wait => (int)Math.Min(2, wait.First.Time / Purchases[^1].Time * 3), wait => (Seconds: wait.Second.Time - wait.First.Time, For: wait.Second.Name));
        return [.. Enumerable.Range(0, 3).Select(third => waits[third].DefaultIfEmpty((Seconds: 0, For: "")).MaxBy(wait => wait.Seconds))];
    }
}
