namespace Game;

public static class GreyedParts
{
    /// <summary>Draws a part in grey, with everything in it, because the player can't have it yet.</summary>
    public static T Greyed<T>(this T part) where T : IPlaced
    {
        foreach (var picture in part.Transform.Node.All<Image>())
            picture.Material = Surfaces.Grey;
        return part;
    }
}
