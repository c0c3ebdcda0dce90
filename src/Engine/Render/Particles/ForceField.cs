using System.Numerics;

namespace Engine;

/// <summary>Pushes, pulls and slows particles within a sphere around its node.</summary>
public sealed class ForceField : Component
{
    public float Radius { get; set; } = 1;

    /// <summary>A steady wind, in metres for each second squared.</summary>
    public Vector3 Direction { get; set; }

    /// <summary>Towards the middle; negative blows away from it.</summary>
    public float Pull { get; set; }

    /// <summary>The part of their speed that particles lose in a second.</summary>
    public float Drag { get; set; }

    internal Vector3 ForceAt(Vector3 position, Vector3 velocity)
    {
        var toMiddle = Transform.Position - position;
        var distance = toMiddle.Length();
        if (distance > Radius || !IsRunning)
            return Vector3.Zero;
        var pull = distance > 1e-4f ? toMiddle / distance * Pull : Vector3.Zero;
        return Direction + pull - velocity * Drag;
    }
}
