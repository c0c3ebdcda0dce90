using System.Numerics;
using Gallery;
using SkiaSharp;
using static System.MathF;
using static Engine.Finish;
using static Stories.FilmSet;

namespace Stories;

/// <summary>The last picture of the story: page 1 was the label, pages 2 and 3 were the itch. They hang up to dry.</summary>
sealed class UnderMyHat : IExhibits
{
    const uint Ink = 0x2A3A8A;

    static readonly Finish Felt = 0xEBD9B4, Steel = Polished(0xD5DCE8);

    static readonly Stance Stand = new() { Body = new(0, -.01f, 0), LeftHand = new(.03f, 0, .02f), RightHand = new(.03f, 0, .02f) };

    public IEnumerable<Exhibit> List() => [new("california", "the-end", Show)];

    static void Show(Runtime game)
    {
        var plan = Campaign.Levels[17];
        var set = new FilmSet(game, plan with
        {
            Plots = [.. plan.Plots.Where(plot => plot.Side == RoadSide.West)], Sights = [.. plan.Sights.Where(sight => sight.Prop != BringTheHatSights.GreatPump)], Wilds = plan.Wilds with { Bushes = .5f, Clearings = [new(12, 22, 9), new(12, 8, 9)] },
        }, _ => BuildingLook.Renovated, plan.Light with
        {
            ToSun = new(-.7f, .62f, 1), Sun = new Vector3(1, .74f, .5f) * 2.3f, Sky = new Vector3(.5f, .46f, 1) * .8f, Bounce = new Vector3(1, .5f, .42f) * .5f, Rim = .7f,
            Haze = new Vector3(.2f, .13f, .42f), HazeAmount = .6f, HazeStart = 16, HazeEnd = 80, HazeFits = null, Heaven = [Color.Hex(0x24286C), Color.Hex(0x4A3488), Color.Hex(0x9A4888), Color.Hex(0xF08060), Color.Hex(0xFFB870), Color.Hex(0xFFB870)],
        });
        set.Film(new(12.5f, 0, 22), 4, 11.8f, 5, 2.05f, 31);
        set.Put(Make("stars", Stars), new(0, 0, -130));

        set.Put(Make("line", Line), new(0, 1.08f, -.3f));
        foreach (var (i, (paint, x, y, wide, high, roll)) in new (Action<SKCanvas>, float, float, float, float, float)[] { (Label, -1.2f, 4.02f, 1, .86f, 3), (Equals, -.1f, 3.97f, 1, 1.1f, -2), (Road, 1.08f, 4.01f, 1.2f, 1.11f, 2) }.Index())
            set.Put(Painted("page", (mesh, decals) => Page(mesh, decals, paint, wide, high, i)), new(x, y, -.26f), 0, 0, roll);

        var lily = set.Play(Cast.Lily, Stand with { Chest = new(6, 8, 0), Head = new(4, 14, 7), RightHand = new(.13f, .42f, .24f), RightFist = (.8f, .3f), LeftHand = new(-.06f, .3f, .3f), LeftFist = (.5f, .5f), Elbows = (.2f, .3f) },
            Feel(Mood.Smile, ("look right", 40)), new(-.94f, 0, 0), 172);
        set.Give(lily, 1, Make("scissors", Scissors, shadow: false), 0, 0, 12, off: new(0, .1f, .12f));
        set.Play(Cast.JuneUnmasked, Stand with { Chest = new(10, -4, 0), Head = new(-16, -6, -6), LeftHand = new(-.08f, .5f, .27f), RightHand = new(-.08f, .5f, .27f), LeftFist = (.8f, .8f), RightFist = (.8f, .8f), Elbows = (.1f, .1f) },
            Feel(Mood.Smile, ("look up", 100), ("look left", 40), ("brows up", 60)), new(.98f, 0, 0), 190);

        set.Put(Painted("table", Table), new(0, 0, 1.15f));
        set.Put(Make("hat", OpenHat), new(-.16f, 1.08f, 1.2f), 8, pitch: -17, size: .8f);
        set.Put(Pancakes.Stack.Still.Standing(), new(.98f, 1.0f, 1.15f), size: .092f);
        set.Put(Make("lantern", Lantern, shadow: false), new(.44f, 1, .75f), size: 1.15f);
        set.Shine(0xFFB050, new(.44f, 1.35f, .6f), 2.2f, .22f);

        for (var i = 1; i < 16; i += 2)
            set.Shine(0xFFC060, new Vector3(0, .98f, -.2f) + OnLine(i / 16f), .62f, .55f);

        // As on the photo.
        set.Play(Cast.Rusty, Stand with { Body = new(0, -.08f, 0), BodyTilt = new(12, 0, 0), Chest = new(24, 0, 0), Head = new(-8, 0, 0), LeftHand = new(.02f, .06f, .34f), RightHand = new(.02f, .24f, .2f), LeftFist = (1, 1), RightFist = (1, 1), LeftFoot = new(.05f, 0, .14f), RightFoot = new(.05f, 0, -.1f) },
            Mood.Smile, new(-.9f, 0, -11), 110);
        set.Play(Cast.Conrad, Stand with { Chest = new(-4, 0, 0), LeftHand = new(0, .1f, .05f), RightHand = new(.04f, .44f, .4f), RightFist = (1, 0), LeftFist = (1, 1), Elbows = (1.2f, .2f) }, Mood.Happy, new(.62f, 0, -11.2f), 262);
        set.Put(Make("shovel", Shovel), new(-.4f, .1f, -10.8f), 0, 0, 24);

        set.Tell("JUNE", Look.Orange, "Then let's keep it under my hat.", isRight: true);
    }

    static Vector3 OnLine(float t) => new((t - .5f) * 4.6f, 3.12f - .5f * t * (1 - t), 0);

    static void Line(MeshBuilder mesh)
    {
        mesh.Tube([.. Enumerable.Range(0, 21).Select(i => OnLine(i / 20f))], .014f, 0xFFF4E0, sides: 6);
        for (var i = 1; i < 16; i += 2)
        {
            var bulb = OnLine(i / 16f);
            mesh.Tube([bulb, bulb - new Vector3(0, .07f, -.03f)], .02f, 0x39404F).Ball(bulb + new Vector3(0, -.11f, .04f), new(.055f, .07f, .055f), Neon(i % 4 == 1 ? 0xFFD060 : 0xFFF0B0), 2);
        }
    }

    /// <summary>Its upper edge is at 0, under two pegs.</summary>
    static void Page(MeshBuilder mesh, Decals decals, Action<SKCanvas> paint, float wide, float high, int number)
    {
        var print = decals.Board(wide, high, canvas =>
        {
            // They were drawn on whatever was at hand.
            var (width, height) = number switch { 0 => (86f, 74f), 1 => (92, 102), _ => (110, 102) };
            canvas.Scale(wide * 100 / width, high * 100 / height);
            paint(canvas);
        }, 2.6f);
        const int across = 8, down = 9;
        using (mesh.Soft(70))
            for (var x = 0; x < across; x++)
                for (var y = 0; y < down; y++)
                {
                    float left = x / (float)across, right = (x + 1) / (float)across, top = y / (float)down, bottom = (y + 1) / (float)down;
                    mesh.Picture(new(At(left, bottom), At(right, bottom), At(right, top), At(left, top)), print.At(left, top), print.At(right, bottom), Lamp(0xFFFFFF) with { Surface = Surface.Sign });
                }
        foreach (var side in (int[])[-1, 1])
            mesh.Box(new(side * wide * .36f, -.06f, .03f), new(.05f, .16f, .06f), Satin(number == 0 ? 0xE8392F : number == 1 ? 0xFFC62E : 0x2FA8C8), .015f);

        // Two folds, and a little wind.
        Vector3 At(float u, float v) => new((u - .5f) * wide, -v * high, .035f * Abs((v * 3 + 1) % 2 - 1) + .05f * v * Sin(u * 3 + number));
    }

    /// <summary>Page 1, which June took for the size.</summary>
    static void Label(SKCanvas canvas)
    {
        canvas.Fill(Shape.Box(0, 0, 86, 74), 0xFFF2D0, 0xF4DCA4);
        canvas.Line(Shape.Box(4, 4, 78, 66, 5), 1.6f, 0xD8343E, 5, 3);
        canvas.Save();
        canvas.Translate(43, 40);
        canvas.Scale(.72f);
        PaintHat(canvas);
        canvas.Restore();
    }

    static void Equals(SKCanvas canvas)
    {
        Paper(canvas, 92, 102);
        foreach (var y in new[] { 36f, 57 })
            canvas.Line(Shape.Path($"M22 {y} Q46 {y - 3} 71 {y + 1}"), 10, Ink);
        // Both have signed.
        canvas.Fill(Shape.Path("M27 80 C22 74 14 78 12 92 C18 90 24 90 27 85 C30 90 36 90 42 92 C40 78 32 74 27 80 Z", 1), 0x4A3A34);
        canvas.Line(Shape.Oval(66, 81, 11, 4.5f), 4.6f, 0xF0A010);
        canvas.Line(Shape.Path("M70 85 L72 97 M75 84 L80 93"), 4.6f, 0xF0A010);
    }

    /// <summary>From the cactus to the palm.</summary>
    static void Road(SKCanvas canvas)
    {
        Paper(canvas, 110, 102);
        using var way = Shape.Path("M20 92 C40 70 8 60 38 50 C78 40 50 30 84 16");
        canvas.Line(way, 15, 0x5A6078);
        canvas.Line(way, 2.2f, 0xFFFFFF, 6, 5);
        canvas.Line(Shape.Path("M56 88 V66 M56 80 H49 V73 M56 77 H63 V70"), 5.5f, 0x3C9A4C);
        canvas.Fill(Shape.Path("M18 44 L27 20 L36 44 Z M20 34 L27 12 L34 34 Z"), 0x2A7C5C);
        canvas.Line(Shape.Path("M92 56 Q88 46 92 36"), 4, 0x9A6A3C);
        canvas.Line(Shape.Path("M92 36 Q82 30 76 38 M92 36 Q86 26 80 27 M92 36 Q102 28 107 36 M92 36 Q97 26 104 26"), 4, 0x4CA84C);
        canvas.Fill(Shape.Circle(55, 17, 8), 0xFFB41E);
        // The other half is on a letter.
        canvas.Line(Shape.Circle(112, 88, 15), 3.4f, 0xC89058);
    }

    static void Paper(SKCanvas canvas, float wide, float high)
    {
        canvas.Fill(Shape.Box(0, 0, wide, high), 0xFFFAEA, 0xF8E6C0);
        foreach (var y in new[] { high / 3, high * 2 / 3 })
            canvas.Fill(Shape.Box(0, y - .6f, wide, 1.2f), 0xD8B88A, .7f);
    }

    static void PaintHat(SKCanvas canvas)
    {
        canvas.Fill(Shape.Path("M-25 8 Q-26 -30 -11 -31 Q0 -24 11 -31 Q26 -30 25 8 Z", 2), 0xF4DCA8, 0xE4C07C);
        canvas.Fill(Shape.Path("M-25.500 -2 Q0 5 25.500 -2 L25 10 Q0 17 -25 10 Z"), 0x1E8C98);
        canvas.Fill(Shape.Path("M-52 4 Q-30 16 0 16 Q30 16 52 4 Q44 28 0 28 Q-44 28 -52 4 Z", 2), 0xF4DCA8, 0xE4C07C);
        canvas.Line(Shape.Path("M-25 8 Q-26 -30 -11 -31 Q0 -24 11 -31 Q26 -30 25 8 M-52 4 Q-30 16 0 16 Q30 16 52 4 Q44 28 0 28 Q-44 28 -52 4 Z"), 3.4f, Ink);
        canvas.Fill(Shape.Circle(0, 8, 3.6f), 0xFFC62E);
    }

    /// <summary>Under a cloth from somebody's picnic.</summary>
    static void Table(MeshBuilder mesh, Decals decals)
    {
        var cloth = decals.Board(2.4f, 1.2f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 240, 120), 0xFFF8EC);
            for (var i = 0; i < 12; i++)
                canvas.Fill(Shape.Box(i * 20, 0, 10, 120), 0xE8392F, .5f);
            for (var i = 0; i < 6; i++)
                canvas.Fill(Shape.Box(0, i * 20, 240, 10), 0xE8392F, .5f);
        }, 1.2f);
        foreach (var side in (int[])[-1, 1])
        {
            mesh.Picture(Side.Lying(new(side * 1.2f, 1, 0), 2.4f, 1.2f), cloth.UpperLeft, cloth.LowerRight, 0xFFFFFF);
            mesh.Picture(Side.Upright(new(side * 1.2f, -.2f, .6f), 2.4f, 1.2f), cloth.UpperLeft, cloth.LowerRight, 0xFFFFFF);
        }
    }

    /// <summary>June's, with the lining pulled out and the stitches cut.</summary>
    static void OpenHat(MeshBuilder mesh)
    {
        using (mesh.At(0, -.2f, 0, pitch: 7))
            Art.Hat.Cowboy(new(mesh, new HeadShape(1, .1f), new TorsoShape(1, 1), true), Cast.June with { HatColor = Felt });
        // The lining has come out on Lily's side.
        Finish silk = Satin(0x3C8CF0);
        using (mesh.Soft(70))
            for (var i = 0; i < 10; i++)
                for (var j = 0; j < 6; j++)
                    mesh.Quad(At(i + 1, j), At(i + 1, j + 1), At(i, j + 1), At(i, j), silk).Quad(At(i, j), At(i, j + 1), At(i + 1, j + 1), At(i + 1, j), silk.Shade(.7f));
        for (var i = 1; i < 10; i++)
            foreach (var edge in (int[])[0, 6])
                mesh.Ball(At(i, edge) + new Vector3(0, .014f, edge == 0 ? .03f : -.03f), new(.03f, .012f, .014f), 0xFFFFFF, 1);

        static Vector3 At(int i, int j)
        {
            var (t, u) = (i / 10f, j / 6f - .5f);
            return new(-.42f - .62f * t, .02f + .3f * t * t + .02f * Sin(u * 8 + t * 5), .3f + u * (.44f - .12f * t) + .1f * Sin(t * 4));
        }
    }

    static void Stars(MeshBuilder mesh)
    {
        var random = new Random(9);
        for (var i = 0; i < 40; i++)
            mesh.Ball(new(random.NextSingle() * 70 - 35, 14 + random.NextSingle() * 28, 0), new(.12f + random.NextSingle() * .14f), Neon(0xFFF4D8), 0);
    }

    static void Scissors(MeshBuilder mesh)
    {
        foreach (var side in (int[])[-1, 1])
        {
            mesh.Tube([.. Enumerable.Range(0, 17).Select(i => i * Tau / 16).Select(a => new Vector3(side * .075f + Cos(a) * .06f, -.12f + Sin(a) * .07f, 0))], .018f, Satin(0xE8392F), sides: 8)
                .Tube([new(side * .045f, -.06f, 0), new(0, .06f, 0), new(-side * .05f, .3f, 0)], .022f, Steel, .006f, 8);
        }
        mesh.Ball(new(0, .06f, .02f), new(.025f), Satin(0xFFC62E), 1);
    }

    static void Lantern(MeshBuilder mesh) => mesh.Cylinder(default, .13f, .1f, Satin(0x2A5C8C), .11f, 14).Lathe(new(0, .1f, 0), [(.08f, 0), (.12f, .1f), (.1f, .22f), (.06f, .28f)], [Neon(0xFFD880)], 14).Cylinder(new(0, .38f, 0), .08f, .07f, Satin(0x2A5C8C), .04f, 12)
        .Tube([.. Enumerable.Range(0, 11).Select(i => i * PI / 10).Select(a => new Vector3(Cos(a) * .16f, .28f + Sin(a) * .3f, 0))], .012f, Satin(0x2A5C8C));

    static void Shovel(MeshBuilder mesh) => mesh.Tube([new(0, .2f, 0), new(0, 1.5f, 0)], .05f, 0xB9773F, sides: 8).Box(new(0, -.35f, 0), new(.4f, .6f, .08f), Steel, .04f);
}
