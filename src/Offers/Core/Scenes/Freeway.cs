using System.Collections.Concurrent;
using System.Numerics;
using static Engine.Finish;

namespace Offers;

/// <summary>A highway that never ends, and the suitcase that travels on it.</summary>
static class Freeway
{
    /// <summary>Where the road runs, seen from above: it winds more the farther it is.</summary>
    public static float Bend(float ahead) => MathF.Sin(ahead * .043f - .5f) * (2 + ahead * .1f) + MathF.Sin(.5f) * 2;

    public static Mesh Land => Stages.Model("freeway", mesh =>
    {
        var land = Art.Land.Nevada;
        const float width = 7.6f;
        mesh.Box(new(0, -.4f, -300), new(330, .3f, 900), land.Ground, 0);
        Vector3 At(float ahead, float aside, float y) => new(Bend(ahead) + aside, y, -ahead);

        void Stripe(float from, float to, float left, float right, float y, Finish finish)
        {
            var step = 1.6f;
            for (var a = from; a < to; a += step)
            {
                var b = MathF.Min(a + step, to);
                mesh.Quad(At(a, left, y), At(a, right, y), At(b, right, y), At(b, left, y), finish);
            }
        }

        Stripe(-20, 420, -width / 2 - 1.7f, width / 2 + 1.7f, -.08f, land.Shoulder);
        Stripe(-20, 420, -width / 2, width / 2, -.05f, 0x626675);
        foreach (var x in new[] { -width / 2 + .35f, width / 2 - .5f })
            Stripe(-20, 420, x, x + .18f, -.02f, 0xFFF6E0);
        for (var a = -18f; a < 300; a += 5)
            Stripe(a, a + 2.6f, -.12f, .12f, -.02f, 0xFFC62E);

        var random = new Random(9);
        for (var i = 0; i < 420; i++)
        {
            var ahead = 6 + MathF.Pow(random.NextSingle(), 1.6f) * 300;
            var side = random.Next(2) * 2 - 1;
            var aside = side * (width / 2 + 3 + MathF.Pow(random.NextSingle(), 1.5f) * (16 + ahead * .4f));
            var props = i % 4 == 0 ? land.Trees : i % 4 == 1 ? land.Stones : land.Bushes;
            props[random.Next(props.Count)].AddTo(mesh, Bend(ahead) + aside, -ahead, random.Next(360), .9f + random.NextSingle() * .8f);
        }
        foreach (var (x, z, wide, deep, high, seed) in new[]
        {
            (-58f, -190f, 26f, 14f, 30f, 1), (-26, -260, 20, 12, 22, 3), (64, -200, 30, 14, 36, 4), (34, -290, 22, 12, 24, 7),
            (-104, -230, 34, 16, 40, 5), (8, -360, 40, 12, 20, 9), (112, -250, 30, 14, 44, 6), (-44, -120, 14, 9, 14, 8), (52, -118, 15, 9, 17, 2),
        })
            using (mesh.At(x, 0, z))
                Rocks.Mesa(mesh, land, wide, deep, high, seed);
    });

    /// <summary>Painted once, for the texture of signs gives no place back, while the suitcase is built anew with each window.</summary>
    static readonly ConcurrentDictionary<(int Place, bool IsGot), Art.Sign> Stickers = [];

    /// <summary>A leather suitcase that has been everywhere. Its face looks to +Z and has room for five stickers.</summary>
    public static Mesh Suitcase(int stickers) => Stages.Model($"suitcase {stickers}", mesh =>
    {
        Finish leather = Satin(0xC9702E), dark = Satin(0x8A4218), brass = Paint(0xF5AC2A);
        const float width = 3.4f, height = 2.2f, depth = 1;
        mesh.Box(new(0, 0, 0), new(width, height, depth), leather, .2f);
        mesh.Box(new(0, .02f, 0), new(width + .06f, height - .04f, .1f), dark, .02f);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Box(new(side * 1.12f, -.03f, 0), new(.26f, height + .07f, depth + .07f), dark, .04f);
            mesh.Box(new(side * 1.12f, height * .64f, depth / 2 + .05f), new(.36f, .3f, .08f), brass, .04f);
            foreach (var y in new[] { 0f, height - .42f })
                mesh.Box(new(side * (width / 2 - .16f), y - .02f, 0), new(.42f, .46f, depth + .05f), brass, .1f);
        }
        mesh.Tube([new(-.5f, height - .02f, 0), new(-.46f, height + .28f, 0), new(-.2f, height + .36f, 0),
            new(.2f, height + .36f, 0), new(.46f, height + .28f, 0), new(.5f, height - .02f, 0)], .09f, dark, sides: 10);
        (Sprite Icon, uint Ground, float X, float Y, float Turn)[] all =
            [(Icon.Star, 0xD8343E, -.48f, 1.52f, 12), (Icon.Burger, 0xFFE9A8, .42f, 1.5f, -10),
                (Icon.Car, 0x5CC8FF, .02f, .62f, 4), (Icon.Coffee, 0x9CF05C, -.9f, .72f, 0), (Icon.Pump, 0xFFFFFF, .92f, .7f, 0)];
        for (var i = 0; i < all.Length; i++)
        {
            var (icon, ground, x, y, turn) = all[i];
            var got = i < stickers;
            var label = Stickers.GetOrAdd((i, got), _ => SignPainter.Paint(1, 1, canvas =>
            {
                if (got)
                {
                    canvas.Fill(Shape.Box(0, 0, 100, 100), ground);
                    canvas.Placed(12, 12, .76f, () => icon.Drawing!.Draw(canvas, icon.Size));
                }
                else
                    canvas.Fill(Shape.Box(0, 0, 100, 100), 0xA85A22);
            }, fillsScreen: true));
            using (mesh.At(x, y, depth / 2 + .03f, roll: turn))
            {
                mesh.Extrude(WareParts.Disc(.44f, 32), -.02f, .02f, got ? 0xFFFFFF : 0xE8B27A, .01f);
                var ring = WareParts.Disc(got ? .38f : .37f, 32);
                for (var k = 0; k < ring.Length; k++)
                {
                    var (a, b) = (ring[k], ring[(k + 1) % ring.Length]);
                    Vector2 size = label.LowerRight - label.UpperLeft, middle = label.UpperLeft + size / 2;
                    Vector2 Uv(Vector2 point) => middle + size * new Vector2(point.X, -point.Y) / .38f * .5f;
                    using (mesh.Project(position => Uv(new(position.X, position.Y))))
                        mesh.Triangle(new(0, 0, .026f), new(a, .026f), new(b, .026f), 0xFFFFFF);
                }
            }
        }
    });
}
