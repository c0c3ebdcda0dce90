using System.Numerics;

namespace Game;

/// <summary>The house of a level that no business owns. The level decides what a tap on it opens.</summary>
public sealed class MainBuilding : Component
{
    static readonly Vector3 Size = new(8, 7, 7);

    public event Action? Tapped;

    /// <summary>Where cameras look, and arrows point.</summary>
    public Vector3 Middle => Transform.ToWorld(new(0, Size.Y / 2, 0));

    internal static Node Make(LevelMap map, Sight sight, bool dressed)
    {
        var (building, tap) = (new MainBuilding(), new MouseClickableObject(RaycastPriority.Ball));
        tap.PointerUpped += () => building.Tapped?.Invoke();
        var place = sight.PlaceOn(map);
        var node = new Node("main building")
        {
            building,
            new Node("tap") { tap, new BoxCollider { Center = Size.Y / 2 * Vector3.UnitY, Size = Size } },
        }.At(place.X, place.Y, place.Z).Turned(sight.Turn);
        if (dressed)
            node.Add(sight.Prop.Standing().Scaled(sight.Scale).Arriving(sight.Arrives));
        return node;
    }
}
