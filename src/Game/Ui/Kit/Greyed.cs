using Engine;

namespace Game;

public static class GreyedParts
{
    /// <summary>Out of the player's reach, with all that belongs to it.</summary>
    public static T Greyed<T>(this T part) where T : IPlaced
    {
        foreach (var picture in part.Transform.Node.All<Image>())
            picture.Material = Surfaces.Grey;
        return part;
    }
}
