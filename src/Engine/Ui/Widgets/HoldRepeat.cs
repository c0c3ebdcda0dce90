namespace Engine;

/// <summary>How a held button speeds up.</summary>
/// <param name="First">Seconds before the first repeat.</param>
/// <param name="Last">Seconds between repeats at full speed.</param>
/// <param name="Steps">Repeats until full speed.</param>
/// <param name="Curve">From 0 to 1, how much of the speed-up is reached. None: evenly.</param>
public sealed record HoldRepeat(float First = .5f, float Last = .05f, int Steps = 10, Func<float, float>? Curve = null)
{
    /// <summary>Seconds to wait after a number of repeats.</summary>
    public float Wait(int repeats)
    {
        var progress = Steps > 0 ? Math.Min(1, repeats / (float)Steps) : 0;
        var speed = Math.Clamp(Curve?.Invoke(progress) ?? progress, 0, 1);
        return Math.Max(.005f, First + (Last - First) * speed);
    }
}
