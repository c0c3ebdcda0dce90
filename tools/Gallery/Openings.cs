using Robot;

namespace Gallery;

/// <summary>
/// Measures for how long a window holds the game up when it opens for the first time, over a running level that is drawn. The opening counts the
/// processor time of the thread that draws, so that a busy machine changes little. Frames of an open window count that of all threads, as they
/// share the drawing on machines without a graphics card.
/// </summary>
sealed class Openings(Showroom showroom)
{
    /// <summary>Seconds in which a new level comes to rest.</summary>
    const double Settling = 2;

    /// <summary>Frames until the picture of the level itself is complete, and those in which the window is built.</summary>
    const int Before = 20, Filling = 60;

    /// <summary>Frames of a window that stands open.</summary>
    const int Standing = 40;

    const double LongestFrame = 50;

    /// <summary>Writes one line for each window, the worst first.</summary>
    public void Print(IEnumerable<WindowExhibit> windows)
    {
        var all = windows.Select(Measure).OrderByDescending(opening => opening.Frames.Max()).ToArray();
        Console.WriteLine($"slowest   first  frames over {LongestFrame} ms   later, on all processors   of {all.Length} windows");
        foreach (var (name, frames, later) in all)
            Console.WriteLine($"{frames.Max(),7:0}{frames[0],8:0}{frames.Count(frame => frame > LongestFrame),8}{later,8:0}  {name}");
    }

    Opening Measure(WindowExhibit window)
    {
        // Each window gets a level of its own, so that none finds what another has left behind.
        using var game = showroom.Enter(window);
        using var renderer = showroom.Render(game.Runtime);
        // With a higher quality, the game would begin to sharpen the road now, which takes long.
        game.Runtime.Display.SetQuality(QualityLevel.Low.Name);
        game.Play(Settling);
        // In play, these models are ready long before the player opens anything.
        var models = window.Models?.Invoke(game.Level!);
        for (var i = 0; i < Before; i++)
            showroom.Frame(game.Runtime);
        var frames = new List<double>();
        while (frames.Count < Filling)
        {
            var start = ProcessorTime.OfThisThread;
            if (frames.Count == 0)
                window.Open(game.Level!);
            showroom.Frame(game.Runtime);
            frames.Add((ProcessorTime.OfThisThread - start).TotalMilliseconds);
        }
        var used = Environment.CpuUsage.TotalTime;
        for (var i = 0; i < Standing; i++)
            showroom.Frame(game.Runtime);
        var later = (Environment.CpuUsage.TotalTime - used).TotalMilliseconds / Standing;
        GC.KeepAlive(models);
        return new(window.Name, frames, later);
    }

    readonly record struct Opening(string Name, IReadOnlyList<double> Frames, double Later);
}
