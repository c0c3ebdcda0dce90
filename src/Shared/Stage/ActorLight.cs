namespace Shared;

/// <summary>Lights people and things on a stage more brightly than the place itself, as films do. Otherwise they would be lost in the night.</summary>
sealed class ActorLight : Component
{
    /// <summary>Places whose lamps glow at least this much are dark.</summary>
    public const float Night = 2;

    /// <summary>Seconds between two looks for things that have joined the stage.</summary>
    const double Interval = .2;

    /// <summary>How much more red, green and blue things on a stage reflect. The night has enough blue.</summary>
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
