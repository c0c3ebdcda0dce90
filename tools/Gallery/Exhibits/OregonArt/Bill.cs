using System.Numerics;
using Engine;
using Game;
using SkiaSharp;
using static Engine.Finish;

namespace Gallery;

partial class OregonArt
{
    const float BillWide = 2, BillLong = 22;

    /// <summary>All of it, down to the squirrels.</summary>
    static readonly Art.Sign Invoice = SignPainter.Paint(BillWide, BillLong, canvas =>
    {
        canvas.Clear(new SKColor(0xFF, 0xFD, 0xF4));
        canvas.Scale(.5f);
        void Line(float y, string left, string right, float size = 46, uint color = 0x3A4470)
        {
            var tone = new SignColors(default, default, Color.Hex(color), Color.Hex(0xFFFDF4));
            SignPainter.Text(canvas, left, 130, y, 200, size, tone);
            SignPainter.Text(canvas, right, 325, y, 110, size, tone);
        }
        var number = 40_000;
        for (var y = 4100f; y > 0; y -= 68)
            Line(y, $"PINE {number--:#,0}", "$9", 50);
        Line(4172, "NEEDLES", "EXTRA", 50, 0x18845A);
        Line(4240, "SQUIRRELS", "212", 50, 0xC8641E);
        using var paint = new SKPaint { Color = new(0x1B, 0x25, 0x45), StrokeWidth = 7 };
        canvas.DrawLine(24, 4284, 376, 4284, paint);
        SignPainter.Text(canvas, "IT ADDS UP", 200, 4340, 350, 80, new(default, default, Color.Hex(0x18845A), Color.Hex(0xFFFDF4)));
    }, fillsScreen: true);

    /// <summary>Paper along a path, from its first line to its last, seen from both sides.</summary>
    static Node Ribbon(string name, float width, params Vector3[] path) => Film.Thing(name, mesh =>
    {
        const int steps = 12;
        var points = new List<Vector3>();
        for (var i = 0; i < path.Length - 1; i++)
            for (var step = 0; step < steps; step++)
            {
                Vector3 a = path[Math.Max(i - 1, 0)], b = path[i], c = path[i + 1], d = path[Math.Min(i + 2, path.Length - 1)];
                var t = step / (float)steps;
                points.Add(.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t));
            }
        points.Add(path[^1]);
        var at = new float[points.Count];
        for (var i = 1; i < points.Count; i++)
            at[i] = at[i - 1] + Vector3.Distance(points[i - 1], points[i]);
        var scale = BillWide / width / BillLong;
        var across = new Vector3[points.Count];
        for (var i = 0; i < across.Length; i++)
        {
            // Carried on from the last line, so that the paper doesn't twist.
            var along = Vector3.Normalize(points[Math.Min(i + 1, points.Count - 1)] - points[Math.Max(i - 1, 0)]);
            var last = i == 0 ? Vector3.UnitX : across[i - 1];
            across[i] = Vector3.Normalize(last - along * Vector3.Dot(last, along));
        }
        for (var i = 1; i < points.Count; i++)
        {
            var (one, two) = (across[i - 1] * width / 2, across[i] * width / 2);
            // The last line of the text is the last of the paper.
            var (from, step) = (1 - (at[^1] - at[i - 1]) * scale, (at[i] - at[i - 1]) * scale);
            float Row(float share) => float.Lerp(Invoice.UpperLeft.Y, Invoice.LowerRight.Y, share);
            mesh.Picture(new(points[i] - two, points[i] + two, points[i - 1] + one, points[i - 1] - one), Invoice.UpperLeft with { Y = Row(from) }, Invoice.LowerRight with { Y = Row(from + step) }, 0xFFFFFF);
            mesh.Quad(points[i - 1] - one, points[i - 1] + one, points[i] + two, points[i] - two, 0xE8E0D0);
        }
    });

    static Node Squirrel(int number, bool holds = false) => Film.Thing($"squirrel {number} {holds}", mesh =>
    {
        Finish coat = new[] { 0xC8602E, 0xA84A24, 0xB85A34 }[number % 3], pale = 0xFFE8C8, dark = 0x2E2220;
        mesh.Ball(new(0, .19f, 0), new(.13f, .18f, .125f), coat, 3).Ball(new(0, .18f, .045f), new(.09f, .14f, .095f), pale, 2).Ball(new(0, .42f, .04f), new(.125f, .115f, .12f), coat, 3)
            .Ball(new(0, .385f, .135f), new(.06f, .045f, .045f), pale, 2).Ball(new(0, .4f, .182f), new(.02f, .016f, .016f), dark, 1);
        // The tail: a question mark, and an answer to the cold.
        new Sculptor(mesh, Cast.June.Head, new TorsoShape(1, 1), fine: true).Strand(coat.Shade(1.12f),
            [new(0, .07f, -.1f), new(.1f, .09f, -.2f), new(.23f, .24f, -.23f), new(.2f, .44f, -.22f), new(.25f, .6f, -.2f), new(.37f, .6f, -.18f)], [.05f, .085f, .115f, .12f, .105f, .045f], sides: 16);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .058f, .445f, .135f), new(.025f, .032f, .018f), dark, 2).Ball(new(side * .05f, .456f, .15f), new(.009f, .011f, .006f), 0xFFFFFF, 1)
                .Lathe(new(side * .075f, .5f, .02f), [(.035f, 0), (.028f, .05f), (.004f, .1f)], [coat], 10).Ball(new(side * .075f, .025f, .06f), new(.05f, .028f, .085f), coat.Shade(.9f), 2)
                .Tube([new(side * .11f, .26f, .04f), new(side * .09f, .21f, .13f), new(side * .03f, .23f, .16f)], .028f, coat, .026f, 8);
        if (holds)
            mesh.Ball(new(0, .245f, .18f), new(.05f, .06f, .05f), Satin(0x9A5A2A), 2).Ball(new(0, .29f, .18f), new(.054f, .028f, .054f), 0x6A3A1E, 2);
    });

    static void Bill(Runtime game)
    {
        var plan = Campaign.Level(11);
        const float yaw = 0;
        var light = plan.Light with { HazeFits = null, HazeStart = 60, HazeEnd = 200, Rim = .5f, ToSun = new(-.7f, .9f, .8f) };
        var middle = new Vector3(-11.8f, 0, 1);
        var (_, camera) = Film.Place(game, plan, light, middle + new Vector3(0, .9f, 0), 15.4f, 25, yaw, 30, hides: _ => true);
        game.Scenes.Active.Find("chair")!.ActiveSelf = false;
        var set = Film.Set(game, middle, yaw);
        set.Add(PriceOnRequestSights.Throne.Standing().On(0, -3.6f, 0, .5f));

        foreach (var (prop, x, z, scale) in new[] { (PriceOnRequestSights.Topiary(0), -3.1f, -5.6f, .8f), (PriceOnRequestSights.Topiary(0), 3.15f, -5.6f, .8f) })
            set.Add(prop.Standing().On(x, z, 0, scale));

        var sabrina = Film.Posed(Cast.Sabrina, Mood.InLove, Film.Stand with
        {
            Body = new(0, -.16f, 0), Chest = new(4, 0, 0), Head = new(10, 0, 7), LeftHand = new(-.02f, .42f, .26f), RightHand = new(-.02f, .42f, .26f), LeftFist = (.7f, .4f), RightFist = (.7f, .4f),
            Elbows = (.5f, .5f), LeftFoot = new(.02f, 0, .24f), RightFoot = new(.02f, 0, .24f),
        }).On(0, -2.5f, 180, 1.43f, 1.04f);
        set.Add(sabrina);
        set.Add(Ribbon("bill", .92f, new(0, 2.22f, -1.96f), new(0, 1.9f, -1.84f), new(0, 1.3f, -1.64f), new(0, .84f, -1.5f), new(0, .3f, -1.1f), new(-.04f, .05f, -.7f), new(-.25f, .05f, -.1f),
            new(-.5f, .2f, .5f), new(-.36f, .05f, 1.1f), new(.14f, .05f, 1.6f), new(.34f, .16f, 2.2f), new(.14f, .05f, 2.8f), new(-.06f, .05f, 3.4f), new(-.08f, .05f, 4.3f)));

        var lily = Film.Posed(Cast.Lily, Mood.Happy, Film.Stand with
        {
            Chest = new(-6, -6, 0), Head = new(-4, -12, -5), LeftHand = new(-.08f, .2f, .27f), RightHand = new(-.08f, .2f, .27f), Elbows = (.5f, .5f), LeftFist = (.2f, .2f), RightFist = (.2f, .2f),
        }).On(-1.62f, .8f, 164, Physique.Scale);
        foreach (var (i, at) in new Vector3[] { new(-.16f, .56f, -.32f), new(.16f, .56f, -.32f), new(0, .6f, -.4f) }.Index())
            lily.Add(Squirrel(i, i == 2).On(at.X, at.Z, 180 + i * 24 - 20, .72f, at.Y));
        var june = Film.Posed(Cast.June, Mood.Grin, Film.Stand with
        {
            BodyTilt = new(-3, 14, 0), Chest = new(-6, 6, 0), Head = new(-7, -10, -5), LeftHand = new(0, .1f, .05f), RightHand = new(0, .1f, .05f), Elbows = (1.2f, 1.2f), RightFoot = new(.07f, 0, .1f),
        }).On(1.46f, .5f, 186, Physique.Scale);
        set.Add(lily, june);
        foreach (var (i, (x, z, turn)) in new[] { (-.98f, 3.0f, 30f), (1.05f, 2.3f, -40f), (.78f, 3.6f, -24f), (-1.72f, 2.5f, 20), (1.62f, 3.1f, -20) }.Index())
            set.Add(Squirrel(i + 1, i % 2 == 1).On(x, z, turn, 1.3f));

        var screen = Film.Screen(game);
        Film.Skip(screen);
        Film.Say(screen, camera, lily.Transform.ToWorld(new(0, 1.7f, 0)), "I carried the\nsquirrels.", 350, 50);
    }
}
