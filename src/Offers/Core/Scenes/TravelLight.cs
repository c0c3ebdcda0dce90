using static Engine.Finish;

namespace Offers;

/// <summary>Down to the sea with all that one might need, and somebody who needs one suitcase.</summary>
static class TravelLight
{
    static readonly Lighting Morning = Lighting.Display with { ToSun = new(-.5f, .9f, 1), Surfaces = new(.9f), Rim = .5f };

    public static Scenery Coast { get; } = PosterParts.Panorama("coast", canvas =>
    {
        canvas.Sky((0x2A8AE8, 0), (0x7ADCF0, .34f), (0xE8FFF0, .48f), (0xF0CB8C, 1));
        canvas.Lamp(300, 1030, 900, 0xFFFBE0, .9f);
        foreach (var (x, y, size) in new[] { (190f, 560f, 1.1f), (1130, 480, 1.2f), (960, 820, .8f), (-520, 620, 1.2f), (-1290, 420, 1), (1520, 430, 1), (2590, 430, 1.1f), (3200, 640, 1) })
            canvas.Cloud(x, y, size);
        canvas.Wash(1110, 1310, (0x1C8CC8, 0), (0x3CC8D8, .6f), (0x9AF0E0, 1));
        for (var i = 0; i < 90; i++)
            canvas.Fill(Shape.Box(Washes.West + i * 89, 1132 + i * 67 % 140, 46 + i * 31 % 60, 6, 3), 0xFFFFFF, .5f);
        canvas.Fill(Shape.Path($"M{Washes.West} 1296" + string.Concat(Enumerable.Repeat(" q110 -26 220 0 t220 0", 18)) + " V1346 H-2640 Z"), 0xFFFFFF, .9f);
        canvas.Wash(1310, Poster.Height + Poster.Reach, (0xFBE0A8, 0), (0xF0C484, .4f), (0xD89A58, 1));
        canvas.Wash(1500, 1760, (0x7A8098, 0), (0x5A6078, 1));
        canvas.Wash(1506, 1516, (0xFFFFFF, 0), (0xFFFFFF, 1));
        for (var x = Washes.West; x < Washes.East; x += 260)
            canvas.Fill(Shape.Box(x, 1626, 130, 16), 0xFFC62E);
    });

    static Mesh Luggage => Stages.Model("too much luggage", mesh =>
    {
        var y = 0f;
        foreach (var (width, height, depth, turn, color) in new (float, float, float, float, Finish)[]
        {
            (2.2f, .62f, 1.9f, 3f, 0x8A5A30), (1.9f, .7f, 1.6f, -9, 0xE8392F), (2.1f, .5f, 1.4f, 8, 0x2E8BFF), (1.5f, .66f, 1.3f, -14, 0xFFC62E), (1.7f, .42f, 1.2f, 12, 0x8A3CC8),
        })
            using (mesh.At(.05f * y * y, y, 0, turn))
            {
                mesh.Box(default, new(width, height, depth), Satin(color), .1f);
                foreach (var side in new[] { -1, 1 })
                    mesh.Box(new(side * width * .3f, -.01f, 0), new(.12f, height + .02f, depth + .03f), Satin(0x4A2A18), .02f);
                mesh.Tube([new(-.2f, height * .6f, depth / 2), new(-.16f, height * .6f, depth / 2 + .14f),
                    new(.16f, height * .6f, depth / 2 + .14f), new(.2f, height * .6f, depth / 2)], .045f, Satin(0x4A2A18), sides: 8);
                y += height;
            }
    });

    public static ModelView Leave(Kit kit, float width, float height)
    {
        var car = Stages.Model("loaded car", mesh =>
        {
            using (mesh.At(turn: 180))
                Cars.Hatchback.Build(mesh, 0xFF8A3E, 0xFFFFFF);
        });
        var palms = Stages.Model("palms", mesh =>
        {
            Plants.Palm(1).AddTo(mesh, -4, -1.6f, 20, .8f);
            Plants.Palm(0).AddTo(mesh, 3.9f, -1.8f, 200, .78f);
        });
        var scene = new Node("leaving")
        {
            palms.Placed(), car.Placed(-.1f, 0, 0, 1.4f, -40), Luggage.Placed(-.2f, 2.14f, 0, 1, -40), ChestModel.Blue.Closed.Placed(.34f, 5.04f, .1f, .36f, -24),
            Stages.Model(GemWares.Toolbox).Placed(-3, 0, 1.5f, .6f, 18), Stages.Model(Tortoise.Ware).Placed(2.5f, 0, 2.6f, .52f, 8),
        };
        return kit.Stage(scene, width, height, new(0, 2.4f, 0), 8.8f, 9, 0, 14, Morning);
    }
}
