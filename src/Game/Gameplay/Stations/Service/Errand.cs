using System.Numerics;

namespace Game;

/// <summary>What drivers do on foot while they are served.</summary>
/// <param name="House">Where the house stands on its lot: towards the road, and to the south.</param>
/// <param name="Doors">Where they go, to the east of the middle of the house. Each place for a car has its own, as far as there are enough.</param>
/// <param name="Front">How far to the south of the middle of the house the doors are.</param>
public sealed record Errand((float X, float Z) House, IReadOnlyList<float> Doors, float Front)
{
    /// <summary>What they do there. Without it they go inside.</summary>
    public string? Movement { get; init; }
    public WalkStyle Coming { get; init; }
    public WalkStyle Leaving { get; init; }

    public Vector3 Place(Site site, int station) =>
        site.At(House.X, House.Z + Front) + new Vector3(Doors[station % Doors.Count], 0, 0);
}
