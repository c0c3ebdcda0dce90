using static Engine.Finish;

namespace Offers;

/// <summary>A tortoise with luggage, who has the right of way.</summary>
static class Tortoise
{
    public static readonly Trinket Ware = new("tortoise", mesh =>
    {
        Finish skin = Satin(0x7AB03A), shell = Satin(0x6E4424), plate = Satin(0x8A5A30), dark = Glass(0x1B2545);
        using (mesh.Soft(70))
            mesh.Lathe(new(0, .42f, 0), [(1.22f, 0), (1.34f, .08f), (1.24f, .36f), (1, .72f), (.6f, .98f), (.05f, 1.08f)],
                [Satin(0xE8B060), shell, shell, shell, shell], 32, cap: 0xE8C888, depthScale: .82f);
        for (var i = 0; i < 7; i++)
        {
            var (turn, up) = i == 6 ? (0f, 0f) : (i * MathF.Tau / 6 + .3f, .84f);
            mesh.Ball(new(MathF.Sin(turn) * up * 1.02f, .42f + .94f * (i == 6 ? 1.06f : .68f), MathF.Cos(turn) * up * .84f), new(.4f, .13f, .36f), plate, 2);
        }
        mesh.Tube([new(1, .5f, 0), new(1.4f, .72f, 0), new(1.62f, 1.02f, .02f)], .2f, skin, sides: 14).Ball(new(1.72f, 1.2f, .02f), new(.4f, .34f, .34f), skin, 3);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(1.92f, 1.3f, side * .22f), new(.11f, .14f, .1f), 0xFFFFFF, 2).Ball(new(1.99f, 1.3f, side * .25f), new(.06f, .09f, .07f), dark, 2)
                .Ball(new(.82f, .26f, side * .72f), new(.3f, .3f, .26f), skin, 2).Ball(new(-.78f, .26f, side * .72f), new(.28f, .28f, .26f), skin, 2);
        mesh.Ball(new(-1.36f, .44f, 0), new(.24f, .1f, .1f), skin, 2);
        mesh.Box(new(-.1f, 1.46f, 0), new(.92f, .52f, .44f), Satin(0xB8242C), .08f).Box(new(-.1f, 1.44f, 0), new(.12f, .56f, .47f), Satin(0xFFF3DC), .02f)
            .Tube([new(-.28f, 1.96f, 0), new(-.24f, 2.12f, 0), new(.04f, 2.12f, 0), new(.08f, 1.96f, 0)], .045f, Satin(0x6A2A12), sides: 8);
    }, 14, 12) { Stands = true };
}
