namespace Bench;

/// <summary>Takes the time of one thing done over and over.</summary>
public static class Measure
{
    /// <summary>Milliseconds a run. The median, so that a busy machine does not spoil the figure.</summary>
    public static async Task<double> MedianAsync(Func<Task> run, int times = 300)
    {
        // The first runs only warm up.
        for (var i = 0; i < times / 3; i++)
            await run();
        var samples = new double[times];
        for (var i = 0; i < times; i++)
        {
            var start = TimeProvider.System.GetTimestamp();
            await run();
            samples[i] = TimeProvider.System.GetElapsedTime(start).TotalMilliseconds;
        }
        return samples.Order().ElementAt(times / 2);
    }

    public static Task<double> MedianAsync(Action run, int times = 300) => MedianAsync(() =>
    {
        run();
        return Task.CompletedTask;
    }, times);
}
