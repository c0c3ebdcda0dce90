using Game;

namespace Robot;

/// <summary>How a player came through a level.</summary>
/// <param name="Purchases">With their moments, in seconds in which the screen was his.</param>
/// <param name="Managers">What they multiplied each station's income by in the end.</param>
public sealed record LevelRecord(
    LevelTarget Level, bool IsDone, double Days, int Stars, IReadOnlyList<(double Time, string Name)> Purchases, IReadOnlyList<float> Managers, Diary Diary)
{
    public const string Header = "level                      days  target  purchases  longest wait in each third, s  stars  second station, min  managers";

    /// <summary>1 when it took just as long as it should.</summary>
    public double Length => Days / Level.Days;

    /// <summary>
    /// A level's end is its quickest part. On the first one, nobody is there yet who would wait more than ten seconds, or twelve when the cars
    /// come unluckily.
    /// </summary>
    public bool EndsSlowly => IsSlow(LastWait);

    /// <summary>The longest in the last third, in seconds.</summary>
    public double LastWait => LongestWaits()[^1].Seconds;

    public bool IsSlow(double lastWait) => Math.Round(lastWait) > (Level.Number == 0 ? 12 : 60);

    /// <summary>What he waited for longest in the last third.</summary>
    public string LastWish => LongestWaits()[^1].For;

    /// <summary>The minute in which it opened.</summary>
    double SecondStation => Diary.When($"{Campaign.Level(Level.Number).Plots[1].Business} opens");

    public override string ToString() =>
        $"{Level.Number} {Campaign.Level(Level.Number).Id,-23}{Days,6:F2}{Length - 1,8:+0%;-0%;0%}{Purchases.Count,11}"
        + string.Concat(LongestWaits().Select(wait => $"{wait.Seconds,10:F0}"))
        + $"{Stars,8}{SecondStation,21:F1}  {string.Join(" ", Managers.Select(factor => $"x{factor:0.#}"))}{(IsDone ? "" : "  NOT FINISHED")}";

    /// <summary>One in each third.</summary>
    List<(double Seconds, string For)> LongestWaits()
    {
        var waits = Purchases.Zip(Purchases.Skip(1)).ToLookup(
            wait => (int)Math.Min(2, wait.First.Time / Purchases[^1].Time * 3), wait => (Seconds: wait.Second.Time - wait.First.Time, For: wait.Second.Name));
        return [.. Enumerable.Range(0, 3).Select(third => waits[third].DefaultIfEmpty((Seconds: 0, For: "")).MaxBy(wait => wait.Seconds))];
    }
}
