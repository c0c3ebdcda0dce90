using System.Numerics;
using Gallery;
using static System.MathF;
using static Engine.Finish;
using static Stories.FilmSet;

namespace Stories;

/// <summary>Bring the Hat: the great pump has had 400 gallons of syrup, and June has no head any more.</summary>
sealed class SyrupRain : IExhibits
{
    static readonly Finish Syrup = Paint(0xF08C0A), Black = Paint(0x1C1626), Teal = Satin(0x1FB0A0);

    static readonly Stance Stand = new() { Body = new(0, -.01f, 0), LeftHand = new(.03f, 0, .02f), RightHand = new(.03f, 0, .02f) };
    static readonly Stance Caught = Stand with { Body = new(0, -.05f, 0), Chest = new(-8, 0, 0), Head = new(-2, 0, 7), LeftHand = new(.16f, .5f, .16f), RightHand = new(.16f, .5f, .16f), LeftFist = (0, 0), RightFist = (0, 0), Elbows = (.4f, .4f), LeftFoot = new(.06f, 0, 0), RightFoot = new(.06f, 0, 0) };
    static readonly Stance Shocked = Stand with { Chest = new(6, 0, 0), Head = new(4, 0, 6), LeftHand = new(.04f, .6f, .28f), RightHand = new(.04f, .6f, .28f), LeftFist = (.1f, .1f), RightFist = (.1f, .1f), Elbows = (.4f, .4f) };
    static readonly Stance Asking = Stand with { Chest = new(10, 0, 0), Head = new(0, 0, -8), LeftHand = new(.2f, .4f, .16f), RightHand = new(.16f, .44f, .2f), LeftFist = (0, 0), RightFist = (1, 0), Elbows = (.2f, .2f) };
    static readonly Stance Tasting = Stand with { Chest = new(-4, 10, 0), Head = new(-12, -14, 8), RightHand = new(.14f, .42f, .3f), RightWrist = new(0, 60, 0), RightFist = (0, 0), LeftHand = new(-.22f, .5f, .25f), LeftFist = (1, 0), Elbows = (.3f, .1f) };

    public IEnumerable<Exhibit> List() => [new("california", "california-rain", Show)];

    static void Show(Runtime game)
    {
        var plan = Campaign.Levels[17];
        var set = new FilmSet(game, plan with
        {
            Plots = [.. plan.Plots.Where(plot => plot.Side == RoadSide.West)], Sights = [.. plan.Sights.Where(sight => sight.Prop != BringTheHatSights.GreatPump)],
            Weather = () => [], Wilds = plan.Wilds with { Bushes = .4f, Clearings = [new(12, 12, 9), new(12, -2, 9)] },
        }, _ => BuildingLook.Renovated);
        set.Film(new(13, 0, 14), 6, 17.5f, 9, 3.7f, 35);

        var pump = new Node("pump") { BringTheHatSights.GreatBeam.Standing().At(-21, .4f, 0), Make("swallowed", Swallowed), Make("spout", Spout).At(0, .2f, .6f) };
        set.Put(pump, new(.3f, 5.55f, -14), size: .68f);

        var june = set.Play(Cast.JuneUnmasked, Caught, Feel(Mood.Surprised, ("smile", 60), ("look up", 60)), new(-.42f, 0, 3.2f), 180);
        set.Put(Foam.Loose(), new(-.16f, 3.45f, 3), 190, 0, -16, Physique.Scale);

        (float X, float Z, float Yaw, Stance Pose, Emotion Mood)[] friends =
        [
            (-2.3f, .9f, 136, Asking, Mood.Surprised), (2.35f, -4.5f, 206, Shocked, Mood.Surprised),
        ];
        var people = friends.Index().Select(entry => set.Play(Friends.Member(entry.Index + 1), entry.Item.Pose, entry.Item.Mood, new(entry.Item.X, 0, entry.Item.Z), entry.Item.Yaw)).ToArray();

        var conrad = set.Play(Cast.Conrad, Tasting, Feel(Mood.Calm, ("brows up", 100), ("look up", 60), ("smirk", 40)), new(1.4f, 0, 5.6f), 202);
        set.Give(conrad, 1, Make("drop", mesh => Drop(mesh, default, .16f, Syrup)), off: new(0, .1f, 0));

        set.Put(Make("rain", Rain, shadow: false), default);
        set.Put(Painted("sign", Welcome), new(-3.75f, 0, -13.5f), 6);
        set.Say("No hat?", set.Over(people[0], .36f));
        set.Say("No hat?", set.Over(people[1], .36f));
        set.Say("Since when does OIL smell of pancakes?", set.Over(conrad, .3f));
    }

    /// <summary>On the face of the pump: round cheeks, and eyes that have met.</summary>
    static void Swallowed(MeshBuilder mesh)
    {
        foreach (var side in (int[])[-1, 1])
        {
            mesh.Ball(new(side * 1.55f, -2.55f, 1.95f), new(1.2f, 1.05f, .95f), Satin(0x44D0A4), 4).Ball(new(side * 1.85f, -2.5f, 2.78f), new(.42f, .3f, .12f), 0xFF9AA0, 3);
            using (mesh.At(side * 1.1f, .8f, 1.95f))
                mesh.Ball(default, new(1.08f, 1.2f, .55f), 0xFFFFFF, 3).Ball(new(-side * .42f, .16f, .46f), new(.3f, .34f, .16f), 0x1B2545, 2).Ball(new(-side * .42f - .1f, .3f, .6f), new(.09f), Lamp(0xFFFFFF), 1);
        }
        // It doesn't quite close.
        mesh.Ball(new(0, -2.9f, 2.75f), new(.5f, .34f, .22f), 0x5A1830, 2);
        foreach (var (x, length, color) in new[] { (-.28f, .7f, Syrup), (.06f, 1.25f, Syrup), (.36f, .5f, Black) })
            mesh.Tube([new(x, -2.95f, 2.9f), new(x * 1.2f, -3.2f, 3.05f), new(x * 1.25f, -3.1f - length, 3.05f)], .13f, color, .17f, 10).Ball(new(x * 1.25f, -3.15f - length, 3.05f), new(.2f, .26f, .2f), color, 2);
    }

    /// <summary>What goes down comes up, by way of the ears.</summary>
    static void Spout(MeshBuilder mesh)
    {
        foreach (var (side, far, high, color, z) in new[] { (-1, 5.6f, 2.6f, Black, 0f), (-1, 3.6f, 3.6f, Syrup, .5f), (1, 3.4f, 3.4f, Black, .4f), (1, 5.4f, 2.5f, Syrup, .7f) })
        {
            Vector3 At(float t) => new(side * (2.1f + far * t), high * 4 * t * (.9f - t), z);
            // In one piece up to the top, and in more and more on the way down.
            mesh.Tube([.. Enumerable.Range(0, 14).Select(i => At(i / 13f * .5f))], .14f, color, .36f, 14).Ball(At(.51f), new(.4f, .38f, .38f), color, 3);
            for (var i = 0; i < 7; i++)
            {
                var (t, size) = (.6f + i * .075f, .33f - i * .025f);
                if (i < 3)
                    mesh.Ball(At(t), new(size * 1.1f, size, size), color, 3).Ball(At(t) + new Vector3(-.1f, .1f, size * .8f), new(size * .22f), Lamp(0xFFFFFF), 1);
                else
                    Drop(mesh, At(t) + new Vector3(Sin(i * 2.4f) * .25f, 0, .2f), size * 1.35f, color);
            }
        }
    }

    static void Drop(MeshBuilder mesh, Vector3 at, float size, Finish color)
    {
        using (mesh.At(at.X, at.Y, at.Z, scale: size))
            mesh.Lathe(default, [(.02f, -.66f), (.42f, -.5f), (.6f, -.12f), (.52f, .26f), (.3f, .68f), (.1f, 1.1f), (0, 1.4f)], [color], 14, smoothing: 80).Ball(new(-.2f, .02f, .48f), new(.12f, .2f, .08f), Lamp(0xFFFFFF), 1);
    }

    static void Welcome(MeshBuilder mesh, Decals decals)
    {
        foreach (var side in (int[])[-1, 1])
            mesh.Cylinder(new(side * 1.2f, 0, -.08f), .09f, 2.2f, 0x8A5428, sides: 10);
        mesh.Box(new(0, .95f, 0), new(3.3f, 1.25f, .12f), Satin(0xFFF4DF), .05f);
        decals.Paint(mesh, Side.Upright(new(0, 1.02f, .068f), 3.14f, 1.1f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 314, 110), 0xFFD24A, 0xFFB41E);
            canvas.Text("ALL FRIENDS WELCOME", 157, 46, 26, 0x7A3E08);
            canvas.Text("HATS ESPECIALLY", 157, 88, 33, 0xD0203A);
        }, fine: 1.9f);
    }

    /// <summary>The first drops of both.</summary>
    static void Rain(MeshBuilder mesh)
    {
        var random = new Random(11);
        for (var i = 0; i < 56; i++)
        {
            var z = random.NextSingle() * 9 - 4;
            var place = new Vector3((random.NextSingle() - .5f) * (6.6f - z * .3f), .7f + random.NextSingle() * 6, z);
            // Not in anybody's face, and not over a sign.
            if (place.Y > (place.X < 0 ? 4.5f : 2.9f) && Abs(place.X) > 1.5f || place.X > 3 || place.Y < 1.1f && z > 0 && place.X > -1)
                Drop(mesh, place, .1f + random.NextSingle() * .08f, i % 2 == 0 ? Syrup : Black);
        }
        for (var i = 0; i < 16; i++)
        {
            var (size, color) = (.12f + random.NextSingle() * .22f, i % 2 == 0 ? Syrup : Black);
            mesh.Ball(new(random.NextSingle() * 6 - 3, .03f, random.NextSingle() * 6 - .5f), new(size * 1.4f, .035f, size), color, 2);
        }
    }
}
