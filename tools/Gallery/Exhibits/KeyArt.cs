using System.Numerics;
using SkiaSharp;
using static Engine.Finish;

namespace Gallery;

/// <summary>
/// What greets the player: a gas station at dusk under the game's name, and the car on the loading bar. The game keeps them
/// as files, made by <c>-- key-art --size 2400x1600 --after 1.2 --shot assets/pictures/loading.jpg</c> and
/// <c>-- loading-car --shot assets/pictures/loading-car.png</c>.
/// </summary>
sealed class KeyArt : IExhibits
{
    static readonly Land Land = Land.Nevada;

    /// <summary>The land hides the lower third of the sky, which keeps its last colour.</summary>
    static readonly Lighting Dusk = Lighting.GoldenHour with
    {
        Heaven = [.. Lighting.GoldenHour.Heaven, .. Enumerable.Repeat(Lighting.GoldenHour.Heaven[^1], 3)],
    };

    public IEnumerable<Exhibit> List() => [new("pictures", "key-art", ShowTitle), new("pictures", "loading-car", ShowCar)];

    static void ShowCar(Runtime game)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        using (mesh.At(turn: 78))
            Cars.Hatchback.Build(mesh, 0x2E9BFF, 0xFFFFFF);
        Show(game, mesh, new(.3f, 1.6f, 12), new(0, .85f, 0), new Camera
        {
            Lens = new(14, 1, 50), Lighting = Lighting.Display, Backdrop = Backdrop.None, Target = new("car", 320, 200),
        });
    }

    static void ShowTitle(Runtime game)
    {
        game.Scenes.Active.Add(new Node("boards") { new EmptyBoards("GAS") });
        var title = SignPainter.Paint(13.8f, 5.66f, PaintTitle, fillsScreen: true);
        var mesh = new MeshBuilder { CloseUp = true };
        Ground(mesh);
        using (mesh.At(y: .1f, z: -2.2f, scale: 1.3f))
            Buildings.GasStation.Build(new Lot(mesh, RoadSide.West), BuildingLook.Built);
        using (mesh.At(z: -8.6f, scale: 1.17f))
            Billboard(mesh, title);
        Traffic(mesh);
        Plants(mesh);
        Mountains(mesh);
        Clouds(mesh);

        Show(game, mesh, new(2.4f, 9.4f, 47), new(.1f, 7, 0), new Camera { Lens = new(37, 1, 500), Lighting = Dusk });
        // She stands beside the door, whose red would otherwise look like a part of her hat.
        Greet(game, Cast.June, "Waving", 1.75f, 7.4f, 172);
    }

    static void Show(Runtime game, MeshBuilder mesh, Vector3 eye, Vector3 target, Camera camera)
    {
        var node = new Node("camera") { camera };
        node.Transform.SetPose(eye, Rotations.Look(target - eye));
        game.Scenes.Active.Add(node);
        game.Scenes.Active.Add(new Node("scene") { new MeshRenderer { Mesh = mesh.Build("picture"), Material = SignPainter.Material } });
    }

    static void Greet(Runtime game, PersonLook who, string gesture, float x, float z, float turn)
    {
        var person = People.MakeCloseUp(who).At(x, .31f, z).Turned(turn).Scaled(2.05f);
        game.Scenes.Active.Add(person);
        person.Get<Animator>()!.SetTrigger(gesture);
    }

    static void Ground(MeshBuilder mesh)
    {
        mesh.Box(new(0, -.3f, -80), new(500, .3f, 300), Land.Ground, 0);
        mesh.Box(new(0, -.28f, 13.2f), new(300, .32f, 10.2f), 0xFBEFD8, 0);
        mesh.Box(new(0, -.26f, 13.2f), new(300, .33f, 9.2f), 0x626675, 0);
        // From the gas station back to the road.
        mesh.Box(new(10.4f, -.28f, 0), new(4.4f, .33f, 17), 0x8E8B96, 0);
        foreach (var z in new[] { 13.05f, 13.35f })
            Line(z, .14f, 0xFFBE2A);
        foreach (var z in new[] { 9f, 17.4f })
            Line(z, .18f, 0xFFF6E0);

        void Line(float z, float width, Finish finish) => mesh.Box(new(0, -.02f, z), new(300, .1f, width), finish, 0);
    }

    /// <summary>The game's name on two poles, in lamps, with a star on top.</summary>
    static void Billboard(MeshBuilder mesh, Art.Sign title)
    {
        Finish gold = 0xFFC93A, red = 0xE8392F, lamp = Lamp(0xFFF3B0);
        foreach (var x in new[] { -4.2f, 4.2f })
        {
            mesh.Box(new(x, 0, -.3f), new(.8f, 10.4f, .8f), Satin(0xFFF4DF), .1f);
            foreach (var y in new[] { 4, 7.6f })
                mesh.Box(new(x, y, -.3f), new(.9f, .9f, .9f), Satin(red), .08f);
        }
        mesh.Box(new(0, 9.2f, -.3f), new(14.6f, 6.5f, .9f), gold, .22f);
        mesh.Picture(Side.Upright(new(0, 9.62f, .18f), title.Width, title.Height), title.UpperLeft, title.LowerRight, Neon(0xFFFFFF));
        for (var i = 0; i <= 20; i++)
            foreach (var y in new[] { 9.4f, 15.5f })
                mesh.Ball(new(-7.1f + i * .71f, y, .22f), new(.14f, .14f, .12f), lamp, 1);
        for (var i = 1; i < 8; i++)
            foreach (var x in new[] { -7.1f, 7.1f })
                mesh.Ball(new(x, 9.4f + i * .7625f, .22f), new(.14f, .14f, .12f), lamp, 1);

        var star = new Vector2[10];
        for (var i = 0; i < star.Length; i++)
            star[i] = new Vector2(0, 16.9f) + Vector2.Transform(new(0, i % 2 == 0 ? 1.5f : .72f), Matrix3x2.CreateRotation(i * MathF.PI / 5));
        mesh.Extrude(star, -.25f, .25f, Satin(gold), .16f, 0xE08A1A);
    }

    static void Traffic(MeshBuilder mesh)
    {
        Drive(Cars.Hatchback, 0xFFC62E, -3.4f, 4.2f, 90, 1.08f);
        Drive(Cars.Sedan, 0x21B08A, 4.7f, 4f, -90, 1.05f);
        Drive(Cars.MuscleCar, 0xE8392F, -1.9f, 15, 76);
        Drive(Cars.Van, 0x46C3E8, 4.5f, 11.2f, -84);
        Drive(Cars.Camper, 0xFFFFFF, -17, 11.2f, -88);
        Drive(Cars.Pickup, 0xFF7A2E, 15.5f, 15.2f, 88);

        void Drive(CarModel car, Finish body, float x, float z, float turn, float scale = 1)
        {
            using (mesh.At(x, .08f, z, turn, scale))
                car.Build(mesh, body, 0xFFFFFF);
        }
    }

    static void Plants(MeshBuilder mesh)
    {
        Art.Plants.Palm(1).AddTo(mesh, -8.7f, -3.2f, 20, 1.3f);
        Art.Plants.Palm(2).AddTo(mesh, 9.4f, -5f, 200, 1.25f);
        var random = new Random(4);
        for (var i = 0; i < 90; i++)
        {
            var x = (random.Next(2) * 2 - 1) * float.Lerp(11.5f, 60, random.NextSingle());
            var z = float.Lerp(7, -46, random.NextSingle());
            var props = i % 3 == 0 ? Land.Trees : i % 3 == 1 ? Land.Bushes : Land.Stones;
            props[random.Next(props.Count)].AddTo(mesh, x, z, random.Next(360), .8f + random.NextSingle() * .6f);
        }
        for (var x = -30f; x < 30; x += 2.4f)
            Land.Bushes[random.Next(Land.Bushes.Count)].AddTo(mesh, x + random.NextSingle(), 19.6f + random.NextSingle(),
                random.Next(360), 1 + random.NextSingle() * .4f);
    }

    static void Mountains(MeshBuilder mesh)
    {
        foreach (var (x, z, wide, deep, high, seed) in new[]
        {
            (-36f, -74f, 18f, 10f, 22f, 1), (-14, -96, 15, 10, 19, 3), (37, -78, 20, 12, 25, 4), (15, -104, 16, 10, 17, 7),
            (-62, -64, 20, 12, 20, 5), (2, -130, 26, 10, 15, 9), (68, -80, 20, 12, 22, 6), (-96, -90, 26, 14, 28, 8), (100, -96, 24, 14, 26, 2),
        })
            using (mesh.At(x, 0, z))
                Rocks.Mesa(mesh, Land, wide, deep, high, seed);
    }

    static void Clouds(MeshBuilder mesh)
    {
        foreach (var (x, y, size) in new[] { (-34f, 52f, 1f), (33, 47, .8f), (-74, 40, 1.1f), (72, 56, 1), (92, 34, .8f), (-104, 60, .9f) })
            using (mesh.At(x, y, -150, scale: size))
                foreach (var (aside, up, radius) in new[] { (-9f, 0f, 3.4f), (-4, 2, 5), (2.6f, 2.8f, 6), (8.4f, .4f, 4) })
                    mesh.Ball(new(aside, up, 0), new(radius, radius * .8f, radius * .5f), Lamp(0xFFC4B4), 3);
    }

    static void PaintTitle(SKCanvas canvas)
    {
        canvas.Scale(1380 / 1560f, 566 / 640f);
        using var paint = new SKPaint { IsAntialias = true };
        using (paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 640), [0xFF3B62D8, 0xFF1C2F80], SKShaderTileMode.Clamp))
            canvas.DrawRect(0, 0, 1560, 640, paint);
        paint.Shader = null;

        paint.Color = new(255, 255, 255, 46);
        for (var i = 0; i < 20; i++)
        {
            using var beam = new SKPathBuilder();
            beam.MoveTo(780, 330);
            foreach (var edge in new[] { -.25f, .25f })
                beam.LineTo(780 + 1000 * MathF.Cos((i + edge) * MathF.Tau / 20), 330 + 1000 * MathF.Sin((i + edge) * MathF.Tau / 20));
            beam.Close();
            using var path = beam.Detach();
            canvas.DrawPath(path, paint);
        }
        (paint.Style, paint.StrokeWidth, paint.Color) = (SKPaintStyle.Stroke, 14, 0xFFFFD24A);
        canvas.DrawRoundRect(30, 30, 1500, 580, 50, 50, paint);

        (paint.StrokeWidth, paint.Color) = (28, 0xFF101C50);
        canvas.DrawRoundRect(290, 376, 980, 186, 40, 40, paint);
        paint.Style = SKPaintStyle.Fill;
        using (paint.Shader = SKShader.CreateLinearGradient(new(0, 376), new(0, 562), [0xFFFF5A48, 0xFFD0271E], SKShaderTileMode.Clamp))
            canvas.DrawRoundRect(290, 376, 980, 186, 40, 40, paint);
        paint.Shader = null;

        SignPainter.Text(canvas, "MARROWGATE", 780, 220, 1390, 226, SignColors.Blue with { Letters = Color.Hex(0xFFF8DC), Outline = Color.Hex(0x101C50) });
        SignPainter.Text(canvas, "HIGHWAY", 780, 469, 860, 150, SignColors.Red with { Letters = Color.White, Outline = Color.Hex(0x7E1512) });
        foreach (var x in new[] { 115f, 1295 })
        {
            canvas.Save();
            canvas.Translate(x, 395);
            canvas.Scale(1.5f);
            Icon.Star.Drawing!.Draw(canvas, Icon.Star.Size);
            canvas.Restore();
        }
    }
}
