namespace Engine;

/// <summary>Times of tweens in whole microseconds: they add up exactly, so nothing is called twice or left out.</summary>
static class Ticks
{
    const double PerSecond = 1e6;

    public static long FromSeconds(double seconds) => (long)Math.Round(seconds * PerSecond);
    public static double ToSeconds(long ticks) => ticks / PerSecond;
}
