using System.Numerics;

namespace Events;

/// <summary>Whose reels they are, and what else he can move.</summary>
/// <param name="Name">Of his models.</param>
sealed record ReelLook(string Name)
{
    /// <summary>All that rests.</summary>
    public required Action<MeshBuilder> Body { get; init; }

    /// <summary>Where the reels are, from left to right, and how far each looks aside.</summary>
    public required IReadOnlyList<(Vector3 Place, float Turn)> Reels { get; init; }

    /// <summary>Metres, and how deep a reel is for its height: a flat one shows its neighbours, too.</summary>
    public required (float Width, float Radius, float Depth) Reel { get; init; }

    /// <summary>The lever, around its joint, and where that is.</summary>
    public required (Action<MeshBuilder> Build, Vector3 Joint) Lever { get; init; }

    /// <summary>What he lifts to a winner, and where it rests. Under it are the prizes.</summary>
    public required (Func<Node> Make, Vector3 Place) Hat { get; init; }

    /// <summary>On the reels.</summary>
    public required Sprite Money { get; init; }

    public required IReadOnlyList<Vector3> Scores { get; init; }
    public required Vector2 Size { get; init; }

    /// <summary>Metres by which he makes room for his lever.</summary>
    public float Aside { get; init; }

    public required Lighting Light { get; init; }
}
