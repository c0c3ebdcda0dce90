namespace Shared;

/// <summary>Lights all that is on a stage apart from the place, as films do, or the night would swallow the actors.</summary>
sealed class ActorLight : Component
{
    /// <summary>The glow of a place where it is dark.</summary>
    public const float Night = 2;

    /// <summary>Seconds after which those who have joined are in the light, too.</summary>
    const double Interval = .2;

    /// <summary>How much more red, green and blue they take than the place does. The night has enough blue.</summary>
    const float Red = 1.42f, Green = 1.34f, Blue = 1.12f;

    readonly HashSet<MeshRenderer> _lit = [];
    double _next;

    protected override void OnLateUpdate()
    {
        if (Clock.Time < _next)
            return;
        _next = Clock.Time + Interval;
        foreach (var part in Node.All<MeshRenderer>().Where(_lit.Add))
            part.Tint = new(part.Tint.R * Red, part.Tint.G * Green, part.Tint.B * Blue, part.Tint.A);
    }
}
