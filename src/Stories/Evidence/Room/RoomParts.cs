namespace Stories;

/// <summary>What the back room is furnished with.</summary>
static class RoomParts
{
    static readonly uint[] Bulbs = [0xFFD25A, 0xFF7A8A, 0x6FE0FF, 0xFFD25A, 0x9CF07A, 0xFFA05A];

    /// <summary>A string of lights from one end of the wall to the other. Now and then one of them blinks.</summary>
    public static Node FairyLights(this Kit kit)
    {
        const int strings = 6, bulbs = 6;
        const float width = 660;
        var lights = Node.Ui("fairy lights").Sized(BackRoom.Width, 200);
        for (var i = 0; i < strings * bulbs; i++)
        {
            var share = (i % bulbs + .5f) / bulbs;
            var (x, y) = ((i / bulbs - strings / 2 + share) * width, -30 - 4 * 100 * share * (1 - share));
            if (i % bulbs == 0)
                lights.Add(Picture(Wire, width, 120).At(Corner.Top, Corner.TopLeft, x - share * width, -20));
            var glow = kit.Surface(Surfaces.Halo(Bulbs[i % bulbs])).Sized(170, 170).At(Corner.Top, Corner.Center, x, y - 22).Shining(.6f);
            if (i % 5 == 2)
                glow.Node.Add(new Pulse(glow, .12f, 2.4f + i % 7));
            lights.With(glow, kit.Surface(Glass(Bulbs[i % bulbs])).Sized(36, 60).At(Corner.Top, Corner.Center, x, y - 16));
        }
        return lights;
    }

    public static Image Shining(this Image light, float alpha)
    {
        light.Alpha = alpha;
        return light;
    }

    /// <summary>A part in the size of the upright screen, in the middle of any other one.</summary>
    public static Node Upright(this Kit kit, string name) => Node.Ui(name).Sized(BackRoom.Width, BackRoom.Height).At(Corner.Center);

    /// <summary>Covers the whole screen with a pattern.</summary>
    public static Tiles Tiled(this Kit kit, Texture pattern, float size) => Make("wall", new Tiles(new(pattern), size)).Fill();

    /// <summary>Puts the middle of a part on a point of the room, from its upper left corner.</summary>
    public static T Pinned<T>(this T part, float x, float y) where T : IPlaced => part.At(Corner.TopLeft, Corner.Center, x, -y);

    /// <summary>The desk, from one wall to the other, and down to the lower edge of every screen.</summary>
    public static Node Desk(this Kit kit)
    {
        const float width = 7000, height = 1400, top = 1762, tile = 760;
        var desk = Node.Ui("desk").Sized(width, height).At(Corner.Top, 0, -top);
        desk.Add(new RawImage(Papers.Desk) { TakesTaps = false, Uv = (new(0, 1 - height / tile), new(width / tile, 1)) });
        return desk.With(kit.Surface(Surfaces.Fade(0x12081E)).Sized(width, 90).At(Corner.Top).Shining(.7f));
    }

    /// <summary>A sign of red enamel with white letters.</summary>
    /// <param name="joke">A second line in smaller letters.</param>
    public static Image EnamelSign(this Kit kit, string text, float width, float height, string joke = "")
    {
        var sign = Picture(Surfaces.Panel(new(0xFFF6E6, 0xE8D2AC), 22, width: 6), width, height).With(kit.Surface(Surfaces.Card(new(0xF04A40, 0xC8242E), 0xFFE9C4, 14)).Fill(new(12)));
        return joke == ""
            ? sign.With(kit.Text(text, Letters.Outlined(height * .42f, 0x7A1218)).Fill(new(40, 10, 40, 14)))
            : sign.With(kit.Text(text, Letters.Outlined(height * .42f, 0x7A1218)).Fill(new(40, 10, 40, 56)),
                kit.Text(joke, Letters.Outlined(38, 0x7A1218)).Sized(width - 80, 48).At(Corner.Bottom, 0, 20));
    }

    /// <summary>A thing on the desk, in its own shadow.</summary>
    public static Node OnDesk(this Kit kit, Trinket thing, float size, float x, float y) => Node.Ui(thing.Name).Sized(size, size).At(Corner.Top, Corner.Bottom, x, -y)
        .With(kit.Surface(Surfaces.Halo(0x1A0810)).Sized(size * 1.2f, size * .42f).At(Corner.Bottom, Corner.Center, size * .03f, size * .1f).Shining(.75f), kit.Photo(thing, size).At(Corner.Bottom));

    static readonly Sprite Wire = new("wire", new Drawing(660, 120, canvas => canvas.Line(Shape.Path("M0 10 Q330 210 660 10"), 5, 0x0E1430)) { Bleed = new(6) });

    static readonly SpriteShelf Shelf = new();

    static Sprite Glass(uint color) => Shelf.Get(color, () => new(36, 60, canvas =>
    {
        canvas.Fill(Shape.Box(11, 0, 14, 16, 3), 0x16203E);
        canvas.Fill(Shape.Oval(18, 34, 15, 22), 0xFFFFFF, color);
        canvas.Fill(Shape.Oval(14, 27, 5, 8), 0xFFFFFF, .8f);
    }) { Bleed = new(4) });
}
