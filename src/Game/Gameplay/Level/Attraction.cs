using System.Numerics;

namespace Game;

/// <summary>A sight in a sorry state, which the player can buy and make the pride of the place.</summary>
/// <param name="Name">The key of its name. With "_line" added, that of what its window says about it.</param>
/// <param name="After">What stands in its place once it is bought.</param>
public sealed record Attraction(string Name, Sight Before, Prop After)
{
    /// <summary>The step of the level's stars from which it is for sale. Without one, a story brings and offers it.</summary>
    public int? OfferedAt { get; init; } = 2;

    /// <summary>Where the sign with its price stands.</summary>
    public Vector3 SignOn(LevelMap map) => Before.PlaceOn(map) + new Vector3(0, 5.5f, -1);

    /// <summary>The corners of that sign.</summary>
    public IReadOnlyList<Vector3> Price(LevelMap map) => [.. new Vector3[] { new(-2.2f, -4.8f, 0), new(2.2f, -4.8f, 0), new(0, 3, 0) }.Select(corner => SignOn(map) + corner)];
}
