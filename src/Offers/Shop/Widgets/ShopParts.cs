namespace Offers;

/// <summary>The parts that several departments of the store are made of.</summary>
static partial class ShopParts
{
    /// <summary>Three wares stand side by side.</summary>
    public const float NicheWidth = (IShopSection.Width - 2 * Kit.Gap) / 3, NicheHeight = 452;

    const uint Shade = 0x14082E;

    /// <summary>An enamel sign that names a department.</summary>
    public static Node EnamelSign(this Kit kit, string text, float width = 400)
    {
        Tones blue = new(0x3F6FD8, 0x27479E);
        var sign = Node.Ui("sign").Sized(width, 74).With(
            kit.Surface(Surfaces.Panel(blue, 22)).Fill(), kit.Surface(Surfaces.Card(blue, 0xFFE9C8, 16)).Fill(new(8)),
            kit.Text(text, Letters.Outlined(48, 0x16306E)).Fill(new(44, 0)));
        foreach (var side in new[] { Corner.Left, Corner.Right })
            sign.Add(Picture(Surfaces.Plate(new(0xFFF4DF, 0xC8A870), 7), 14, 14).At(side, Corner.Center, side == Corner.Left ? 30 : -30));
        sign.Add(new Sign());
        return sign;
    }

    /// <summary>Something for sale, with the shadow on which it stands. It hops when its department comes into view.</summary>
    public static Node Ware(this Kit kit, Trinket thing, float size)
    {
        var shadow = Picture(Surfaces.Halo(Shade), size * .92f, size * .26f).At(Corner.Bottom, Corner.Center, 0, size * .05f);
        shadow.Alpha = .7f;
        var ware = Node.Ui("ware").Sized(size, size).With(shadow, kit.Photo(thing, size));
        ware.Add(new Ware());
        return ware;
    }

    /// <summary>A niche in the wall: the ware before its glow, and its price at the edge of the shelf.</summary>
    /// <param name="amount">How much it is, or its name.</param>
    /// <param name="seal">How much more there is for the money. Empty: no more than usual.</param>
    public static Node Niche(
        this Kit kit, Trinket thing, float size, RarityLook look, string amount, KitButton price, string seal = "", float width = NicheWidth, float height = NicheHeight)
    {
        const float foot = 176, rim = 12;
        // Where four niches stand side by side, names need two lines.
        var letters = width < NicheWidth ? Letters.Outlined(36, look.Dark) with { Wrap = true, LineHeight = .95f } : Letters.Outlined(64, look.Dark);
        var niche = Node.Ui(amount).Sized(width, height).With(
            Picture(Surfaces.Block(look.Tones, 42), width, height - 40).At(Corner.Top),
            Picture(Surfaces.Glow(look, new(width - 2 * rim, height - foot - rim), 32), width - 2 * rim, height - foot - rim).At(Corner.Top, 0, -rim),
            kit.Ware(thing, size).At(Corner.Bottom, 0, foot + 4),
            kit.Text(amount, letters).Sized(width - 40, 76).At(Corner.Bottom, 0, width < NicheWidth ? 112 : 104),
            price.Sized(width - 60, 104).At(Corner.Bottom, 0, -2));
        if (seal.Length > 0)
            niche.Add(kit.Icon(Surfaces.Seal(Tones.Gold), 116).At(Corner.TopRight, Corner.Center, -36, -30)
                .With(kit.Value(seal, Letters.OnGold(38)).Fill(new(10, 0))));
        return niche;
    }

    /// <summary>Niches in a row. The shelf between them runs from wall to wall.</summary>
    public static Node ShelfOf(this Kit kit, float height, params ReadOnlySpan<Node> niches)
    {
        var row = Node.Ui("shelf").Sized(IShopSection.Width, height).With(kit.Surface(StoreWalls.Shelf).Sized(1320, 52).At(Corner.Bottom, 0, 50));
        // From the right, so that no seal is covered by a neighbour.
        for (var i = niches.Length - 1; i >= 0; i--)
            row.Add(niches[i].At(Corner.TopLeft, i * (niches[i].Rect.Width + Kit.Gap)));
        return row;
    }

    /// <summary>A department with all its wares on one board.</summary>
    public static Node Cabinet(this Kit kit, string name, Sprite wall, Tones frame, params ReadOnlySpan<Node> parts) =>
        Node.Ui(name).Sized(CabinetWidth, CabinetHeight).With(
            Picture(Surfaces.Block(frame, 42), 0, 0).Fill(), kit.Surface(wall).Fill(new(12)),
            kit.Surface(StoreWalls.ShortShelf).Sized(CabinetWidth - 8, 40).At(Corner.Bottom, 0, Board))
            .With(parts).With(kit.EnamelSign(name, 330).At(Corner.Top, Corner.Center, -72, -2));

    public const float CabinetWidth = (IShopSection.Width - Kit.Gap) / 2, CabinetHeight = 452, Board = 166;
}
