namespace Art;

/// <summary>What the land lends a renovated business: three trees on the side away from the road.</summary>
static class Garden
{
    const float X = -7.4f, Size = .75f;

    /// <summary>On a lot that is built as one model, for a picture.</summary>
    public static void Plant(this Lot lot, Land land)
    {
        foreach (var (i, tree) in land.Garden.Index())
            lot.Add(tree, X, Z(i), Turn(i), Size);
    }

    /// <summary>On a lot of a level.</summary>
    /// <param name="toRoad">1 where the road lies to the east, -1 where it lies to the west.</param>
    public static Node Beside(int toRoad, Land land) =>
        new("garden")
        {
            land.Garden.Select((tree, i) => tree.Standing().At(X * toRoad, Lot.Floor, Z(i)).Turned(Turn(i) * toRoad).Scaled(Size)).ToArray(),
        };

    static float Z(int tree) => tree * 5 - 3.4f;

    static float Turn(int tree) => Z(tree) * 40;
}
