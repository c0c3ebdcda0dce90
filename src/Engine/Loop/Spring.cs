namespace Engine;

/// <summary>A value that is drawn to its target like a weight on a spring.</summary>
/// <param name="damping">The share of the speed that is lost in a second; without it the value swings for ever.</param>
public struct Spring(float stiffness, float damping)
{
    /// <summary>Longer steps would let a stiff spring swing ever farther.</summary>
    const float LongestStep = 1 / 60f;

    public float Value { get; set; }
    public float Velocity { get; set; }

    public void Step(float target, float seconds)
    {
        var steps = (int)MathF.Ceiling(seconds / LongestStep - 1e-3f);
        for (var i = 0; i < steps; i++)
        {
            var step = seconds / steps;
            Velocity = (Velocity - (Value - target) * stiffness * step) * Math.Max(0, 1 - damping * step);
            Value += Velocity * step;
        }
    }
}
