using System.Numerics;
using SkiaSharp;
using static Engine.Finish;

namespace Offers;

/// <summary>A long evening, and a truck full of fuel that has run dry.</summary>
static class OneForTheRoad
{
    static readonly Lighting Dusk = Lighting.Display with
    {
        ToSun = new(.7f, .6f, .9f), Sun = new Vector3(1, .8f, .6f) * 3, Sky = new Vector3(.8f, .7f, 1) * .9f, Surfaces = new(.92f), Rim = .7f,
    };

    public static Scenery Evening { get; } = PosterParts.Panorama("one for the road", canvas =>
    {
        canvas.Sky((0x2C2470, 0), (0x8A3A92, .26f), (0xF0705A, .46f), (0xFFB45A, .56f), (0x7A3A4A, 1));
        canvas.Lamp(1010, 1180, 900, 0xFFE08A, .9f);
        foreach (var (x, y, size) in new[] { (230f, 470f, 1.1f), (1080, 610, 1.2f), (620, 720, .7f), (-560, 560, 1.2f), (1900, 480, 1), (2560, 700, 1.2f), (3300, 520, 1) })
            canvas.Cloud(x, y, size, .22f);
        canvas.Fill(Shape.Circle(1010, 1170, 130), 0xFFF6C8, 0xFFC05A);
        canvas.Fill(Shape.Path($"M{Washes.West} 1400 V1180 L-1500 1190 L-1450 1060 H-1180 L-1130 1180 L-420 1210 L-380 1090 H-130 L-90 1200 L260 1220 "
            + "L300 1130 H470 L520 1230 L1420 1240 L1460 1080 H1760 L1810 1200 "
            + $"L2500 1190 L2540 1020 H2830 L2880 1180 L{Washes.East} 1210 V1400 Z", 14), 0x8A3478, 0xC85A6A);
        canvas.Wash(1330, Poster.Height + Poster.Reach, (0xC8683A, 0), (0x8A3E3A, .4f), (0x4A2244, 1));
        canvas.Wash(1390, 1750, (0x565A78, 0), (0x3A3E58, 1));
        canvas.Wash(1396, 1406, (0xFFE8C8, 0), (0xFFE8C8, 1));
        for (var x = Washes.West; x < Washes.East; x += 260)
            canvas.Fill(Shape.Box(x, 1606, 130, 16), 0xFFC62E);
        Sign(canvas);
    });

    /// <summary>The next pump is 83 miles away.</summary>
    static void Sign(SKCanvas canvas)
    {
        canvas.Fill(Shape.Box(196, 900, 22, 484), 0x4A4E70);
        using var board = Shape.Box(70, 760, 274, 190, 24);
        canvas.Shadow(board, 8, 12, .4f);
        canvas.Fill(board, 0x2E8BFF, 0x1A56B8);
        canvas.Line(Shape.Box(82, 772, 250, 166, 16), 6, 0xFFFFFF);
        canvas.Fill(Shape.Path("M112 910 V806 Q112 796 122 796 H166 Q176 796 176 806 V910 Z M122 808 V838 H166 V808 Z"), 0xFFFFFF);
        canvas.Line(Shape.Path("M176 850 H188 V886 Q198 900 204 884 V826 L190 812"), 8, 0xFFFFFF);
        canvas.Text("83", 272, 892, 84, 0xFFFFFF);
    }

    public static ModelView Push(Kit kit, float width, float height)
    {
        var truck = Stages.Model("dry truck", mesh =>
        {
            using (mesh.At(turn: 180))
                Cars.Pickup.Build(mesh, 0x21B08A, 0xFFFFFF);
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * 1.08f, 1.28f, -1.42f), new(.14f, .4f, 2.15f), Satin(0xC98A4B), .04f);
        }).Placed(.5f, 0, 0, 1.24f, -66);
        foreach (var (x, y, z, yaw) in new[] { (-.5f, 1.1f, -.9f, 90f), (.5f, 1.1f, -.9f, 86), (-.5f, 1.1f, -1.9f, 94), (.5f, 1.1f, -1.9f, 90), (0, 1.98f, -1.35f, 84) })
            truck.Add(Cellar.Canister.Placed(x, y, z, .52f, yaw));
        var june = People.MakeCloseUp(Cast.June);
        june.Transform.SetPose(new(-3.5f, 0, -.95f), Rotations.Euler(22, -66 + 180, 0));
        june.Transform.LocalScale = new(1.24f);
        // Her pose is that of somebody who holds something: here it is the truck.
        june.Require<ToolBelt>().Enabled = false;
        var scene = new Node("fuel") { truck, june, Cellar.Canister.Placed(2.6f, 0, 2.4f, .74f, 14), Cellar.Canister.Placed(-1.7f, 0, 2.7f, .74f, -12) };
        return kit.Stage(scene, width, height, new(0, 2, 0), 8.8f, 9, 0, 14, Dusk).Posing(june, "Hold");
    }
}
