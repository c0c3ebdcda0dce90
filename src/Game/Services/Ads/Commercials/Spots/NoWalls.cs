using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>A cosy room, until the camera steps back.</summary>
static class NoWalls
{
    public static void Play(Film film)
    {
        film.Sky = new(0x14184A, 0x6A4AA8);
        film.Light = Lighting.Display with
        {
            Sun = new Vector3(.62f, .72f, 1) * 1.1f, Sky = new Vector3(.42f, .42f, .9f) * .7f, Bounce = new Vector3(.6f, .4f, .5f) * .4f,
        };
        film.Roadside(Land.Nevada, -6, mountains: false);
        film.Place(Stars);
        var room = film.Place(Room);
        var guest = film.Place(Cast.Boone, .1f, -.62f, 180);
        guest.Node.Transform.LocalPosition = new(0, .3f, -.3f);
        guest.Node.Transform.LocalRotation = Rotations.Yaw(180) * Rotations.Euler(-60, 0);
        guest.Feel(Mood.Asleep);

        // Nobody sees past the wall before the camera steps back.
        film.Look(0, new(new(0, 1.1f, -2.1f), 2.36f, Aside: .08f));
        film.Say(.3, 1);
        film.Look(2.6, new(new(1, 2.9f, -1), 6.6f, 14, 4), 1.6f);
        film.Say(3.6, 2);
        var truck = film.Place(Cars.Truck, 4, -40, -6, 90);
        film.At(3.7, truck.MoveLocalXTo(24, 2.6f).From(-16).Ease(Ease.Linear));
        film.Sound(4.1, Effects.Horn);
        film.At(4.3, room.ShakePosition(new(.04f), 1.4f));
        film.At(4.3, () => guest.Feel(Mood.Surprised));
    }

    /// <summary>The starry sky above the room.</summary>
    static void Stars(MeshBuilder mesh)
    {
        var random = new Random(5);
        for (var i = 0; i < 260; i++)
            mesh.Ball(new(random.Next(-1000, 1000) / 10f, random.Next(50, 400) / 10f, -95),
                new(.06f + random.NextSingle() * random.NextSingle() * .25f), Lamp(0xFFFFFF), 0);
    }

    static void Room(MeshBuilder mesh)
    {
        Finish wood = Satin(0x9A5A34), paper = 0xF2A0B4;
        // A piece of wall, papered on the side that counts.
        mesh.Box(new(0, 0, -2.1f), new(3, 3.3f, .12f), paper, .02f);
        for (var i = -4; i <= 4; i++)
            mesh.Box(new(i * .33f, .2f, -2.035f), new(.13f, 3, .01f), 0xF8C2CE, 0);
        mesh.Box(new(0, 0, -2.03f), new(3, .2f, .04f), wood, .01f);
        mesh.Box(new(.85f, 1.65f, -2.02f), new(.62f, .5f, .05f), Satin(0xFFC93A), .02f).Box(new(.85f, 1.7f, -1.99f), new(.5f, .4f, .02f), 0x4FB4F4, 0);
        mesh.Box(new(.85f, 1.7f, -1.975f), new(.5f, .14f, .02f), 0x5FA548, 0);
        // The bed.
        foreach (var x in new[] { -.6f, .6f })
            mesh.Box(new(x, 0, .25f), new(.14f, .22f, .14f), wood, .02f);
        mesh.Box(new(0, 0, -1.95f), new(1.5f, 1.15f, .12f), wood, .05f).Box(new(0, .2f, -.75f), new(1.4f, .2f, 2.3f), wood, .03f);
        mesh.Box(new(0, .38f, -.75f), new(1.36f, .2f, 2.26f), 0xFFFFFF, .07f);
        mesh.Box(new(0, .56f, -1.62f), new(.95f, .22f, .42f), 0xFFFFFF, .1f);
        mesh.Box(new(0, .42f, -.35f), new(1.44f, .36f, 1.5f), 0x2E8BFF, .12f);
        mesh.Box(new(0, .44f, -1.08f), new(1.46f, .36f, .2f), 0xEAF4FF, .08f);
        // A table with a lamp.
        mesh.Box(new(1.15f, 0, -1.75f), new(.45f, .6f, .45f), wood, .03f);
        mesh.Cylinder(new(1.15f, .6f, -1.75f), .03f, .3f, Satin(0xFFC93A)).Cylinder(new(1.15f, .85f, -1.75f), .2f, .24f, Lamp(0xFFE9A0), .12f);
        // The door, in good order.
        foreach (var x in new[] { 2.35f, 3.35f })
            mesh.Box(new(x, 0, -.6f), new(.12f, 2.15f, .14f), wood, .02f);
        mesh.Box(new(2.85f, 2.1f, -.6f), new(1.12f, .12f, .14f), wood, .02f).Box(new(2.85f, 0, -.6f), new(.9f, 2.1f, .07f), Satin(0x1FA098), .02f);
        mesh.Ball(new(3.18f, 1, -.54f), new(.05f), Satin(0xFFC93A), 1);
    }
}
