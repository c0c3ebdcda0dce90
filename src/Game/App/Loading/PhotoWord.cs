using System.Numerics;

namespace Game;

/// <summary>What stands on a board in a photograph, in the player's language: the photograph shows the board empty.</summary>
/// <param name="Left">Where there is room for it, as shares of the photograph from its upper left corner.</param>
public sealed record PhotoWord(string Word, float Left, float Top, float Right, float Bottom, SignColors Colors)
{
    /// <summary>Units of a photograph's width for which the letters are drawn.</summary>
    const float Detail = 1800;

    static readonly SpriteShelf Shelf = new();

    internal Node On(Vector2 photo)
    {
        var size = new Vector2(Right - Left, (Bottom - Top) * photo.Y / photo.X) * Detail;
        var word = Kit.Make("word", new Image(Shelf.Get((this, Texts.Language), () => new(size.X, size.Y, canvas =>
            SignPainter.Text(canvas, Word, size.X / 2, size.Y / 2, size.X, size.Y, Colors)))) { TakesTaps = false });
        (word.Rect.AnchorMin, word.Rect.AnchorMax) = (new(Left, 1 - Bottom), new(Right, 1 - Top));
        word.Rect.Offsets = default;
        return word.Node;
    }
}
