using System.Numerics;

namespace Events;

/// <summary>A figure with three reels, and what else moves about it.</summary>
/// <param name="Name">The beginning of its models' names.</param>
sealed record ReelLook(string Name)
{
    /// <summary>Builds all that doesn't move.</summary>
    public required Action<MeshBuilder> Body { get; init; }

    /// <summary>Where the reels are, from left to right, and how far each looks aside.</summary>
    public required IReadOnlyList<(Vector3 Place, float Turn)> Reels { get; init; }

    /// <summary>Width and radius of a reel in metres, and how deep it is for its height: a flat one shows the neighbouring pictures, too.</summary>
    public required (float Width, float Radius, float Depth) Reel { get; init; }

    /// <summary>The lever, around its joint, and where that is.</summary>
    public required (Action<MeshBuilder> Build, Vector3 Joint) Lever { get; init; }

    /// <summary>The hat that is lifted to a winner, and where it rests. The prizes are under it.</summary>
    public required (Func<Node> Make, Vector3 Place) Hat { get; init; }

    /// <summary>The picture for money on the reels.</summary>
    public required Sprite Money { get; init; }

    public required IReadOnlyList<Vector3> Scores { get; init; }
    public required Vector2 Size { get; init; }

    /// <summary>Metres by which the figure stands aside to make room for its lever.</summary>
    public float Aside { get; init; }

    public required Lighting Light { get; init; }
}
