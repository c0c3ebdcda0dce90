using System.Numerics;

namespace Events;

/// <summary>A face with a nose, the case that the nose hangs into, and the ground on which that stands.</summary>
/// <param name="Name">The beginning of its models' names.</param>
sealed record NoseLook(string Name)
{
    /// <summary>The head sits on the roof of the case, which is at a height of 0.</summary>
    public required Func<Node> Head { get; init; }

    /// <summary>Where the nose comes out of the face, and which way it takes to the hole in the roof.</summary>
    public required IReadOnlyList<Vector3> Way { get; init; }

    /// <summary>The colours of the nose, in turn, so that one sees its folds.</summary>
    public required (Finish Skin, Finish Fold) Nose { get; init; }

    public required Finish Tip { get; init; }

    /// <summary>Metres from the middle of the nose to its skin, at the face and at the tip.</summary>
    public required (float Face, float Tip) Thickness { get; init; }

    public required (Finish Base, Finish Frame, Finish Inside) Case { get; init; }
    public required (Finish One, Finish Other) Floor { get; init; }

    /// <summary>What stands on both sides.</summary>
    public required Action<MeshBuilder> Beside { get; init; }

    public required Action<MeshBuilder> Money { get; init; }
    public required Action<MeshBuilder> MuchMoney { get; init; }

    /// <summary>Where the scores are shown, from the middle of the head.</summary>
    public required Vector3 Ear { get; init; }

    public Lighting Light { get; init; } = new()
    {
        ToSun = new(-.55f, .9f, 1), Sun = new Vector3(1, .93f, .82f) * 2.5f, Sky = new Vector3(.70f, .78f, 1) * .8f, Bounce = new Vector3(1, .78f, .50f) * .55f, HazeAmount = 0,
    };
}
