using System.Numerics;
using Engine;
using Game;
using static Engine.Finish;

namespace Gallery;

/// <summary>An open truck for a piece of forest. All that lives there comes along.</summary>
sealed class ForestTruck() : StockCarModel("forest truck")
{
    protected override CarShape Shape => new()
    {
        HalfWidth = 1.12f, Length = (-3.5f, 2.6f), Belt = 1.28f, Roof = 2.2f, Wedge = 0, Lean = .06f,
        Cabin = (.95f, 2.4f), Top = (1.02f, 2.05f), WheelRadius = .48f, Axles = (-1.95f, 1.65f),
    };

    protected override void Dress(CarParts car)
    {
        car.Cabin(car.Body, (.14f, .86f));
        car.Wheels(-2.95f);
        var mesh = car.Mesh;
        Finish wood = Satin(0xC07A4A), rail = Satin(0x8E5434);
        mesh.Box(new(0, .9f, 1.39f), new(2.4f, .3f, 4.4f), rail, .05f);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Box(new(side * 1.16f, 1.28f, 1.39f), new(.12f, .44f, 4.3f), wood, .04f).Box(new(side * .85f, .95f, 3.6f), new(.34f, .16f, .06f), Lamp(0xFF2A2A), .02f);
            foreach (var z in new[] { -.7f, .7f, 2.1f, 3.5f })
                mesh.Box(new(side * 1.18f, 1.1f, z), new(.16f, .72f, .16f), rail, .04f);
        }
        mesh.Box(new(0, 1.28f, 3.52f), new(2.3f, .44f, .12f), wood, .04f);
    }
}

partial class OregonArt
{
    static readonly Finish Snow = 0xF8FAFF;

    /// <summary>A pine that has been told to hold on.</summary>
    static void Passenger(MeshBuilder mesh, float x, float z, float size, int variant)
    {
        using (mesh.At(x, 1.2f, z, variant * 50, size, roll: variant % 3 * 3 - 3))
        {
            mesh.Ball(new(0, .2f, 0), new(.62f, .42f, .62f), 0xC89A62, 2).Cylinder(new(0, .45f, 0), .17f, .9f, 0x7A4A30, .13f, 10);
            for (var i = 0; i < 4; i++)
            {
                float radius = 1.02f - i * .2f, y = .95f + i * .62f;
                var skirt = Ring.Shape(y, 16, point => point % 2 == 0 ? radius : radius * .8f);
                for (var point = 0; point < skirt.Length; point += 2)
                    skirt[point].Y -= .13f;
                using (mesh.At(turn: i * 21))
                    mesh.Loft([skirt, Ring.Circle(y + .98f, .05f, 16)], [new Finish(Color.Hex(0x2F8A5C)).Shade(.88f + i * .09f)], smoothing: 30)
                        .Loft([Ring.Circle(y + .5f, radius * .52f, 16), Ring.Circle(y + 1.0f, .06f, 16)], [Snow], smoothing: 40);
            }
        }
    }

    /// <summary>She has packed.</summary>
    static void Deer(MeshBuilder mesh, float x, float z, float turn, float size)
    {
        Finish coat = 0xC8824A, pale = 0xFFF0D8, dark = 0x2E2220;
        using (mesh.At(x, 1.2f, z, turn, size))
        {
            mesh.Ball(new(0, .78f, -.1f), new(.34f, .36f, .56f), coat, 3).Tube([new(0, .95f, .25f), new(0, 1.35f, .42f)], .17f, coat, .14f, 14).Ball(new(0, 1.52f, .5f), new(.21f, .22f, .25f), coat, 3)
                .Ball(new(0, 1.44f, .72f), new(.12f, .1f, .14f), pale, 2).Ball(new(0, 1.49f, .84f), new(.05f, .04f, .04f), dark, 2);
            foreach (var side in new[] { -1, 1 })
            {
                mesh.Ball(new(side * .115f, 1.57f, .67f), new(.05f, .07f, .04f), dark, 2).Ball(new(side * .1f, 1.595f, .705f), new(.018f, .022f, .012f), 0xFFFFFF, 1)
                    .Tube([new(side * .1f, 1.7f, .42f), new(side * .2f, 1.98f, .4f), new(side * .16f, 2.2f, .42f)], .03f, 0xF0D8A8, .02f, 7).Tube([new(side * .19f, 1.92f, .4f), new(side * .34f, 2.08f, .42f)], .025f, 0xF0D8A8, sides: 6);
                using (mesh.At(side * .24f, 1.64f, .42f, roll: side * -28))
                    mesh.Ball(default, new(.15f, .065f, .05f), coat, 2);
                foreach (var leg in new[] { -.42f, .2f })
                    mesh.Tube([new(side * .17f, .6f, leg), new(side * .17f, 0, leg)], .07f, coat.Shade(.88f), .05f, 8);
            }
        }
    }

    static void Suitcase(MeshBuilder mesh, float x, float y, float z, float turn, int paint)
    {
        using (mesh.At(x, y, z, turn))
            mesh.Box(default, new(.62f, .42f, .22f), Satin(paint), .05f).Box(new(-.16f, -.005f, 0), new(.05f, .43f, .235f), 0xF4D8A0, .01f).Box(new(.16f, -.005f, 0), new(.05f, .43f, .235f), 0xF4D8A0, .01f)
                .Tube([new(-.1f, .42f, 0), new(-.08f, .5f, 0), new(.08f, .5f, 0), new(.1f, .42f, 0)], .022f, 0x5A3426, sides: 7);
    }

    /// <summary>Larry's, with the names of those who pay for it. The basket's floor is at 0.</summary>
    static Node NewsBalloon() => Film.Thing("news balloon", mesh =>
    {
        const int gores = 32;
        const float middle = 5.25f;
        Finish[] cloth = [Lamp(0xF0463A), Lamp(0xFFE8C0), Lamp(0xFFB02E), Lamp(0xFFE8C0)];
        (float Radius, float Height)[] outline = [(.5f, -2.35f), (.85f, -1.9f), (1.5f, -1.05f), (1.95f, -.2f), (2.05f, .45f), (1.85f, 1.1f), (1.3f, 1.7f), (.6f, 2.02f), (.05f, 2.1f)];
        var rings = outline.Select(ring => Ring.Shape(ring.Height + middle, gores, i => ring.Radius * (i % 4 == 0 ? .965f : 1))).ToArray();
        using (mesh.Soft(60))
            for (var ring = 1; ring < rings.Length; ring++)
                for (var i = 0; i < gores; i++)
                    mesh.Quad(rings[ring - 1][i], rings[ring][i], rings[ring][(i + 1) % gores], rings[ring - 1][(i + 1) % gores], ring == 1 ? Satin(0x8A4E2C) : cloth[i / 4 % 4]);
        foreach (var (text, y, wide, colors) in new[] { ("ROY'S TIRES", middle - .95f, 2.1f, SignColors.Blue) })
            using (mesh.At(0, y, 0))
                mesh.Board(SignPainter.Word(text, wide, .62f, colors), 0, -.3f, 2.0f, 0xFFF4DF, .06f, legs: false);
        Finish wicker = 0xD89A54, dark = 0xA86A34, rope = 0xF0D8A8;
        mesh.Loft([Ring.Rectangle(0, -.62f, .62f, -.5f, .5f, .16f), Ring.Rectangle(.85f, -.72f, .72f, -.6f, .6f, .18f)], [wicker], Caps.Bottom)
            .Loft([Ring.Rectangle(.85f, -.62f, .62f, -.5f, .5f, .15f), Ring.Rectangle(.1f, -.55f, .55f, -.43f, .43f, .13f)], [dark], Caps.None);
        for (var row = 0; row < 4; row++)
            mesh.Loft([Ring.Rectangle(.1f + row * .19f, -.645f - row * .02f, .645f + row * .02f, -.525f - row * .02f, .525f + row * .02f, .17f), Ring.Rectangle(.17f + row * .19f, -.65f - row * .02f, .65f + row * .02f, -.53f - row * .02f, .53f + row * .02f, .17f)], [dark], Caps.None);
        var rim = Ring.Rectangle(.88f, -.72f, .72f, -.6f, .6f, .18f);
        mesh.Tube([.. rim, rim[0]], .07f, Satin(0x8A4E2C), sides: 10);
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                mesh.Tube([new(x * .66f, .9f, z * .54f), new(x * .5f, middle - 2.3f, z * .4f)], .028f, rope, sides: 6);
        mesh.Cylinder(new(0, 2.42f, 0), .12f, .16f, Paint(0x9AA4B8), sides: 14).Ball(new(0, 2.82f, 0), new(.13f, .3f, .13f), Neon(0xFFB62E), 2).Ball(new(0, 2.76f, 0), new(.07f, .18f, .07f), Neon(0xFFF6C0), 2);
        // It ends a little early.
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(.34f + side * .14f, .9f, .66f), new(.34f + side * .14f, -.72f, .7f)], .022f, rope, sides: 6);
        for (var i = 0; i < 4; i++)
            mesh.Tube([new(.2f, .45f - i * .3f, .68f), new(.48f, .45f - i * .3f, .68f)], .026f, wicker, sides: 6);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .52f, .42f, .66f), new(.13f, .2f, .12f), 0xC89A62, 2).Tube([new(side * .52f, .6f, .66f), new(side * .52f, .88f, .62f)], .018f, rope, sides: 5);
    });

    static void Forest(Runtime game)
    {
        var plan = Campaign.Level(10);
        const float yaw = -4;
        var light = plan.Light with { HazeFits = null, HazeStart = 60, HazeEnd = 170, Rim = .4f };
        var (map, camera) = Film.Place(game, plan, light, new(-1.2f, .5f, 4), 42, 24, yaw, 30, hides: lot => lot.Site.Number > 0);
        foreach (var sign in game.Scenes.Active.All<MeshRenderer>().Where(part => part.Node.Name is "speed limit").ToArray())
            sign.Enabled = false;
        game.Scenes.Active.Find("weather")?.ActiveSelf = false;
        var scene = new Node("scene");
        game.Scenes.Active.Add(scene);
        int[] paints = [0xE8392F, 0x2E8BFF, 0xFFC62E, 0x21B08A, 0xFF7A2E, 0x46C3E8, 0x7A5BE0, 0xF26D9B];
        var truck = new ForestTruck();
        for (var i = 0; i < 8; i++)
        {
            var z = 10.6f - i * 8.7f;
            var x = map.Road.X(z) + 1.9f;
            var turn = float.RadiansToDegrees(MathF.Atan2(map.Road.X(z - 2) - map.Road.X(z + 2), 4));
            var number = i;
            scene.Add(Film.Thing($"truck {i}", mesh =>
            {
                truck.Build(mesh, Satin(paints[number]), 0xFFFFFF);
                Passenger(mesh, -.5f, .3f, 1.15f, number * 3 + 1);
                Passenger(mesh, .52f, 1.15f, 1, number * 3 + 2);
                if (number == 1)
                    QuietLaneSights.Snowman(0xE8392F).AddTo(mesh, -.45f, 2.7f, 160, .72f, 1.2f);
                else if (number > 0)
                    Passenger(mesh, -.4f, 2.6f, 1.1f, number * 3);
                else
                {
                    Deer(mesh, -.42f, 2.55f, -10, 1.05f);
                    Suitcase(mesh, .55f, 1.25f, 3, 12, 0x8A52D0);
                }
            }).On(x, z, turn, 1.05f, .05f));
        }
        foreach (var (i, (x, y)) in new[] { (40f, 800f), (150, 860), (320, 420), (330, 250), (308, 330), (52, 620), (40, 900), (662, 560) }.Index())
        {
            var at = Film.Ground(camera, x, y);
            scene.Add(Timber.Stump(.75f + i % 3 * .15f, .65f).Standing().On(at.X, at.Z, i * 50));
        }

        var balloon = new Node("balloon");
        balloon.Transform.SetPose(Film.At(camera, 204, 770, 17.6f), Rotations.Euler(0, yaw - 10, 2));
        var larry = Film.Posed(Cast.Larry, Mood.Surprised, Film.Stand with
        {
            Chest = new(2, -4, 0), Head = new(-10, -12, -5), LeftHand = new(.2f, .5f, .16f), RightHand = new(-.04f, .3f, .3f), LeftFist = (0, 0), Elbows = (.6f, .8f),
        }).On(0, .1f, 170, 1.15f, .02f);
        balloon.Add(NewsBalloon(), larry);
        scene.Add(balloon);
        // As films light their actors at night.
        foreach (var part in scene.All<MeshRenderer>().ToArray())
            part.Tint = new(part.Tint.R * 1.5f, part.Tint.G * 1.42f, part.Tint.B * 1.16f, part.Tint.A);
        // The flame lights his face.
        foreach (var part in balloon.All<MeshRenderer>().ToArray())
            part.Tint = new(part.Tint.R * .92f, part.Tint.G * .84f, part.Tint.B * .86f, part.Tint.A);
        foreach (var part in larry.All<MeshRenderer>().ToArray())
            part.Tint = new(part.Tint.R * 1.24f, part.Tint.G * 1.24f, part.Tint.B * 1.2f, part.Tint.A);
        balloon.Add(Film.Floating(Film.Puff(0xFFC24A, .5f), new(0, 2.8f, -.3f), 1.5f));

        var random = new Random(8);
        for (var i = 0; i < 70; i++)
        {
            var flake = Film.Floating(Film.Puff(0xFFFFFF, .95f), Film.At(camera, random.Next(720), random.Next(90, 940), 18.6f + random.Next(16)), .12f + random.NextSingle() * .12f);
            flake.Transform.LocalRotation = camera.Transform.Rotation;
            game.Scenes.Active.Add(flake);
        }

        var screen = Film.Screen(game);
        Film.Talk(screen, "LARRY", Look.Blue, "The forest is on the 18, thanks to Roy's Tires! How does one get DOWN?", -1, 6, 14);
        Film.Skip(screen);
    }
}
