using System.Numerics;
using static Engine.Finish;

namespace Offers;

/// <summary>Where the tickets are from: a box office under a hundred bulbs.</summary>
static class BoxOffice
{
    static readonly Lighting Bulbs = Lighting.Portrait with
    {
        ToSun = new(-.3f, 1, 1), Sun = new Vector3(1, .9f, .7f) * 2.9f, Sky = new Vector3(.9f, .6f, .7f) * .8f, Bounce = new Vector3(1, .5f, .3f) * .6f, Rim = .8f, Surfaces = new(.86f),
    };

    public static Scenery Picture { get; } = PosterParts.Panorama("box office", canvas =>
    {
        canvas.Sky((0x6A0E24, 0), (0xB8203E, .3f), (0xE8503A, .55f), (0x8A1630, .62f), (0x4A0A1E, 1));
        // The curtain that hangs beside it.
        for (var x = Washes.West; x < Washes.East; x += 110)
        {
            canvas.Fill(Shape.Box(x, -Poster.Reach, 46, 1640 + Poster.Reach, 22), 0xFFFFFF, .07f);
            canvas.Fill(Shape.Box(x + 58, -Poster.Reach, 34, 1640 + Poster.Reach, 16), 0x2A0414, .2f);
        }
        canvas.Fill(Shape.Box(110, 420, 1100, 1150, 70), 0xFFD25A, 0xF0941A);
        canvas.Fill(Shape.Box(170, 480, 980, 1090, 44), 0x3A1030, 0x6A2450);
        canvas.Lamp(660, 900, 620, 0xFFE9A0, .7f);
        for (var i = 0; i < 14; i++)
        {
            Bulb(140 + i * 80, 450);
            Bulb(140, 530 + i * 80);
            Bulb(1180, 530 + i * 80);
        }
        canvas.Wash(1606, Poster.Height + Poster.Reach, (0x8A1630, 0), (0x3A0818, 1));

        void Bulb(float x, float y) => canvas.Fill(Shape.Circle(x, y, 19), 0xFFFFFF, 0xFFF0A0);
    });

    static Mesh Counter => Stages.Model("box office counter", mesh =>
    {
        mesh.Box(new(0, -1.3f, .2f), new(6.2f, 1.3f, 1.9f), Satin(0xC8283C), .12f).Box(new(0, -.06f, .2f), new(6.5f, .16f, 2.2f), Satin(0xFFE0A0), .06f);
        for (var i = -3; i <= 3; i++)
            mesh.Box(new(i * .84f, -1.2f, 1.16f), new(.3f, 1.04f, .06f), Satin(0xFFF3DC), .03f);
    });

    public static ModelView Serve(Kit kit, float width, float height)
    {
        var seller = People.MakeCloseUp(Cast.Lily);
        seller.Transform.SetPose(new(-1.25f, -1.05f, -1), Rotations.Yaw(172));
        seller.Transform.LocalScale = new(2.3f);
        seller.Require<FaceEmotionController>().SetEmotionImmediate(Mood.Happy.Id);
        var scene = new Node("box office") { Counter.Placed(), Stages.Model(TicketWares.Roll).Placed(.85f, .1f, .3f, .78f, 24), seller };
        return kit.Stage(scene, width, height, new(0, 1, 0), 5.6f, 8, 0, 16, Bulbs).Posing(seller, "HandWavingShort");
    }
}
