using Engine;
using Features;

namespace Robot;

/// <summary>
/// <c>month [--days 30] [--seed 1] [--keep FOLDER]</c>: plays the first month from an empty save, and says what came when. New things
/// should come one at a time, and never stop coming; whoever comes back should soon have his road again. What it keeps is the game as each
/// visit finds it, and each level as it is done: <c>./play --debug --data FOLDER/day-3-visit-1</c>, or <c>level-2-done</c>, goes on with it.
/// </summary>
static class MonthCommand
{
    /// <summary>The least minutes between two new things, and the most days without any.</summary>
    const double Apart = 5;

    const int LongestLull = 2;

    /// <summary>The most new things on a day, after the first one.</summary>
    const int MostNews = 3;

    /// <summary>The most windows that may open by themselves when a visit begins, after that with the income for the absence.</summary>
    const int MostWindows = 3;

    /// <summary>The most round buttons at the sides of the screen.</summary>
    const int MostButtons = 8;

    public static int Run(string[] options)
    {
        var days = options.Option("--days", 30);
        using var chronicle = new Chronicle();
        if (Array.IndexOf(options, "--keep") is >= 0 and var keep)
            chronicle.Saved += (name, now) => Keep(chronicle, now, Path.Combine(options[keep + 1], name.Replace(' ', '-')));
        var played = 0.0;
        foreach (var level in Playthrough.InTurn(LevelTarget.All, new FoundCrew(), options.Option("--seed", 1), chronicle))
        {
            Console.WriteLine($"level {level.Level.Number} took {level.Days:F1} days");
            if ((played += level.Days) >= days)
                break;
        }

        var firsts = chronicle.Firsts.Where(first => DayOf(first.Minute) < days).OrderBy(first => first.Minute).ToList();
        foreach (var first in firsts)
            Console.WriteLine(first);
        var later = firsts.Where(first => DayOf(first.Minute) > 0).ToList();
        var crowded = later.Zip(later.Skip(1)).Count(pair => pair.Second.Minute - pair.First.Minute < Apart);
        int[] newsDays = [.. firsts.Select(first => DayOf(first.Minute)).Distinct(), days];
        var lull = newsDays.Zip(newsDays.Skip(1), (day, next) => next - day - 1).Max();
        Console.WriteLine($"{firsts.Count} new things; after the first day, {crowded} came less than {Apart} minutes after another; {lull} days in a row brought none");

        var busy = later.Where(first => first.IsNews).GroupBy(first => DayOf(first.Minute)).Where(day => day.Count() > MostNews).ToList();
        foreach (var day in busy)
            Console.WriteLine($"day {day.Key + 1} has more than {MostNews} things to find out about: {string.Join(", ", day.Select(first => first.Name))}");

        var overrun = chronicle.Welcomes.Where(welcome => welcome.Windows.Count > MostWindows || welcome.Buttons > MostButtons).ToList();
        foreach (var welcome in overrun)
            Console.WriteLine($"{Chronicle.DateOf(welcome.Minute)}: {welcome.Seconds:F0} s, {welcome.Buttons} buttons, and {string.Join(", ", welcome.Windows)}");
        Console.WriteLine($"{chronicle.Welcomes.Count} visits, {overrun.Count} of them with more than {MostWindows} windows or {MostButtons} buttons");
        return lull > LongestLull || busy.Count > 0 || overrun.Count > 0 ? 1 : 0;
    }

    /// <summary>Saves the game for somebody who goes on with it. Its clock goes on from where the robot's was.</summary>
    static void Keep(Chronicle chronicle, DateTime now, string path)
    {
        // Removes what an earlier month has left there.
        if (Directory.Exists(path))
            Directory.Delete(path, recursive: true);
        var folder = new DataFolder(path);
        var kept = new KeyValueStore(folder, "save", Console.Error.WriteLine);
        chronicle.Save.CopyTo(kept);
        kept.Save();
        chronicle.CopyBackend(folder);
        new EarlyTime(folder).Pass(now - DateTime.UtcNow);
    }

    /// <summary>The day of a minute of play, from 0.</summary>
    static int DayOf(double minute) => (int)(minute / LevelTarget.VisitMinutes / LevelTarget.VisitsADay);
}
