namespace Art;

/// <summary>The measures of a car in metres. What lies along it counts ahead of its middle: the rear is negative.</summary>
public sealed record CarShape
{
    /// <summary>The measures of a long, low family car.</summary>
    public static readonly CarShape Sedan = new()
    {
        HalfWidth = .97f, Length = (-2.15f, 2.15f), Belt = .95f, Roof = 1.52f,
        Cabin = (-1.42f, .92f), Top = (-.92f, .3f), WheelRadius = .37f, Axles = (-1.32f, 1.36f),
    };

    /// <summary>The measures of a cabin with a long load behind it.</summary>
    public static readonly CarShape Truck = new()
    {
        HalfWidth = 1.12f, Length = (-3.5f, 2.6f), Belt = 1.28f, Roof = 2.2f, Wedge = 0, Lean = .06f,
        Cabin = (.95f, 2.4f), Top = (1.02f, 2.05f), WheelRadius = .48f, Axles = (-1.95f, 1.65f),
    };

    public required float HalfWidth { get; init; }
    public required (float Rear, float Nose) Length { get; init; }

    /// <summary>The height at which body and windows meet.</summary>
    public required float Belt { get; init; }
    public required float Roof { get; init; }

    /// <summary>The cabin at the belt and, narrower, at the roof.</summary>
    public required (float Rear, float Nose) Cabin { get; init; }
    public required (float Rear, float Nose) Top { get; init; }

    public required float WheelRadius { get; init; }
    public required (float Rear, float Nose) Axles { get; init; }

    /// <summary>As a share of the usual width.</summary>
    public float WheelWidth { get; init; } = 1;

    /// <summary>How far the body is jacked up over its wheels.</summary>
    public float Lift { get; init; }

    /// <summary>Where loads are put, if not on the middle of the roof.</summary>
    public (float Height, float Ahead)? Rack { get; init; }

    /// <summary>How far each side of the cabin leans in.</summary>
    public float Lean { get; init; } = .14f;

    /// <summary>How much lower the bonnet ends than the boot.</summary>
    public float Wedge { get; init; } = .06f;
}
