using static Engine.Finish;

namespace Events;

/// <summary>What a driver wears on his hat after a race: a cup in the colour of his place, or a rosette. His place is written on it.</summary>
static class Laurels
{
    static readonly (Finish Dark, Finish Light, uint Letters)[] Metals = [(0xFFB820, 0xFFE27A, 0x8A3E04), (0xA9BAD8, 0xE8EEFA, 0x3D4F78), (0xC87A42, 0xF4B584, 0x6A2E10)];

    static readonly Trinket[] Cups = [.. Metals.Select((_, i) => Cup(i + 1))];

    public static Trinket Of(int place) => place <= Cups.Length ? Cups[place - 1] : Rosette(place);

    static Trinket Cup(int place) => new($"cup {place}", (mesh, decals) =>
    {
        var (dark, light, letters) = Metals[place - 1];
        var (metal, shine) = (Satin(dark), Satin(light));
        mesh.Box(default, new(.9f, .3f, .7f), Satin(0x5A2A1E), .06f)
            .Lathe(new(0, .3f, 0), [(.34f, 0), (.14f, .16f), (.12f, .4f), (.4f, .62f), (.66f, 1), (.7f, 1.5f), (.6f, 1.5f), (.5f, 1.1f)],
                [metal, metal, shine, metal, shine, metal, metal], 28, Caps.Both);
        mesh.Box(new(0, .08f, .02f), new(.62f, .15f, .7f), shine, .02f);
        foreach (var side in new[] { -1, 1 })
            mesh.Tube(Form.Arc(new(side * .74f, 1.3f, 0), .4f, .42f, side > 0 ? -110 : -70, side > 0 ? 110 : -290), .1f, metal, sides: 10)
                .Ball(new(side * 1.13f, 1.36f, 0), new(.15f), shine);
        for (var i = 0; i < 20; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 20);
            mesh.Ball(new(cos * .68f, 1.8f, sin * .68f), new(.085f), shine, 1);
            if (i % 2 == 0)
                mesh.Ball(new(cos * .53f, 1.08f, sin * .53f), new(.09f), Paint(i % 4 == 0 ? 0xE8392F : 0x2E8BFF), 1);
        }
        decals.Paint(mesh, Side.Upright(new(0, 1.06f, .715f), .6f, .66f), canvas => Number(canvas, place, 60, 66, light.Color, letters), metal with { Color = Color.White }, fine: 3);
    });

    static Trinket Rosette(int place) => new($"rosette {place}", (mesh, decals) =>
    {
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * .26f, .1f, -.04f, roll: side * 14))
                mesh.Box(default, new(.34f, .95f, .05f), Satin(side < 0 ? 0x1E5FD0 : 0x2E7FE8), .02f);
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
            mesh.Ball(new(cos * .6f, 1.2f + sin * .6f, 0), new(.16f, .16f, .07f), Satin(i % 2 == 0 ? 0x2E8BFF : 0x1E5FD0));
        }
        using (mesh.Facing(0, 1.2f, .04f))
            mesh.Lathe(default, [(.62f, 0), (.6f, .06f), (.5f, .09f)], [Satin(0xFFC62E), Satin(0xFFE27A)], 36, Caps.Top);
        decals.Dial(mesh, new(0, 1.2f, .15f), .48f, canvas => Number(canvas, place, 96, 96, Color.White, 0x1B2F78), Sign(0xFFFFFF));
    });

    static void Number(SkiaSharp.SKCanvas canvas, int place, float width, float height, Color ground, uint letters)
    {
        canvas.Clear(SignPainter.Ink(ground));
        SignPainter.Text(canvas, $"{place}", width / 2, height / 2, width * .86f, height * .8f, new(ground, ground, Color.Hex(letters), ground));
    }
}
