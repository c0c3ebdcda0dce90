using Engine;

namespace Game;

/// <summary>What the land lends a renovated business: three trees on the side away from the road.</summary>
static class Garden
{
    const float X = -6.9f, Size = .75f;

    /// <summary>On a lot that is built as one model, for a picture.</summary>
    public static void Plant(this Lot lot, Land land)
    {
        foreach (var (i, tree) in land.Garden.Index())
            lot.Add(tree, X, Z(i), Turn(i), Size);
    }

    /// <summary>On a lot of a level.</summary>
    public static Node Beside(Site site, Land land) =>
        new("garden")
        {
            land.Garden.Select((tree, i) =>
            {
                var place = site.At(X, Z(i)) - site.Center;
                return tree.Standing().At(place.X, place.Y, place.Z).Turned(Turn(i) * site.ToRoad).Scaled(Size);
            }).ToArray(),
        };

    static float Z(int tree) => tree * 5 - 3.4f;

    static float Turn(int tree) => Z(tree) * 40;
}
