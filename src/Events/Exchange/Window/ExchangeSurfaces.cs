namespace Events;

static class ExchangeSurfaces
{
    static readonly SpriteShelf Shelf = new();

    /// <summary>The sky behind the tents, for a window of any size.</summary>
    public static Sprite Evening(Guise guise) => Shelf.Get(guise, () => new(64, 640, canvas =>
        canvas.Wash(0, 640, [.. guise.Heaven.Select((color, i) => (color, i / (guise.Heaven.Count - 1f)))])));
}
