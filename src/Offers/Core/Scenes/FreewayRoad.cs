namespace Offers;

/// <summary>The highway at sunset, with the boss's convertible on it.</summary>
static class FreewayRoad
{
    static readonly (CarModel Car, int Paint, float Ahead, float Aside, bool IsLeaving)[] Others =
        [(Cars.Van, 5, 45, 1.9f, true), (Cars.MuscleCar, 2, 92, -2, false), (Cars.Camper, 8, 140, 2, true)];

    static readonly (CarModel Car, int Paint) Home = (Cars.Convertible, 7);

    static readonly Lighting Evening = Lighting.GoldenHour with { HazeStart = 70, HazeEnd = 330, HazeAmount = .75f };

    public static Scenery Sunset { get; } = PosterParts.Backdrop("sunset", (canvas, hasSun) =>
    {
        canvas.Sky((0x3A3CB0, 0), (0x8A4AC4, .1f), (0xE8609A, .18f), (0xFF9A5C, .25f), (0xFFDC8A, .31f), (0xE8B070, 1));
        if (hasSun)
        {
            canvas.Lamp(700, 560, 620, 0xFFF3B0, .9f);
            canvas.Fill(Shape.Circle(700, 560, 190), 0xFFFBE0, 0xFFD25C);
        }
        foreach (var (x, y, size) in new[] { (150f, 330f, 1f), (1120, 250, 1.2f), (980, 420, .7f), (320, 470, .6f) })
            foreach (var (aside, up, wide) in new[] { (0f, 0f, 150f), (60, -22, 90), (-50, 16, 110) })
                canvas.Fill(Shape.Box(x + (aside - wide / 2) * size, y + up * size, wide * size, 22 * size, 11 * size), 0xFFD0C0, .55f);
    });

    /// <summary>All models, with so many stickers on the suitcase.</summary>
    public static IEnumerable<Mesh> Build(int stickers) =>
        [Freeway.Land, Freeway.Suitcase(stickers), .. Others.Select(other => (other.Car, other.Paint)).Append(Home).Select(car => car.Car.Mesh(CarPaint.All[car.Paint]))];

    public static ModelView Drive(Kit kit, float width, float height)
    {
        var scene = new Node("freeway") { Freeway.Land.Placed() };
        foreach (var (car, paint, ahead, aside, isLeaving) in Others)
        {
            var turn = float.RadiansToDegrees(MathF.Atan2(Freeway.Bend(ahead + 1) - Freeway.Bend(ahead), 1));
            var node = Painted(car, paint);
            node.Transform.SetPose(new(Freeway.Bend(ahead) + aside, 0, -ahead), Rotations.Yaw(isLeaving ? turn : turn + 180));
            node.Transform.LocalScale = new(1.15f);
            scene.Add(node);
        }
        return kit.Stage(scene, width, height, new(0, 2.2f, -26), 26, 13, 0, 46, Evening);
    }

    public static ModelView HomeCar(Kit kit, int stickers)
    {
        var suitcase = Freeway.Suitcase(stickers).Placed(0, 1.02f, 1.86f, .47f, 0, 14);
        suitcase.Require<MeshRenderer>().Material = SignPainter.Material;
        var view = kit.Stage(new("car") { Painted(Home.Car, Home.Paint), suitcase }, 490, 500, default, 5, 35, -4, 24, Lighting.GoldenHour with { HazeAmount = 0, Surfaces = new(.95f) });
        view.Frame(490 / 500f);
        return view;
    }

    static Node Painted(CarModel car, int paint)
    {
        var colors = CarPaint.All[paint];
        return new(car.Name) { new MeshRenderer { Mesh = car.Mesh(colors), Material = SignPainter.Material, Tint = colors.Body } };
    }
}
