using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A Ferris wheel: all that the swamp has left of a steamboat.</summary>
static class PaddleWheel
{
    const float Hub = 6.2f, Radius = 4.1f, Floor = SwampWater.Level + .09f, Behind = -1.3f;
    const int Cabins = 8;

    static readonly Finish Red = Satin(0xD8443C), Cream = Satin(0xFFF0D0);

    static readonly Prop Wheel = new("paddle wheel", mesh =>
    {
        foreach (var z in new[] { -.55f, .55f })
            for (var i = 0; i < Cabins * 2; i++)
                mesh.Tube([OnRim(i / 2f, z), OnRim(i / 2f + .5f, z)], .17f, i % 2 == 0 ? Red : Cream, sides: 6)
                    .Tube([new(0, 0, z), OnRim(i / 2f, z)], .08f, Red.Shade(.85f), sides: 4);
        for (var i = 0; i < Cabins * 2; i++)
            using (mesh.At(0, 0, 0, roll: i * 360f / Cabins / 2))
                mesh.Box(new(0, Radius * .72f, 0), new(.1f, Radius * .2f, 1.1f), Deck.Wood, 0);
        mesh.Ball(default, new(.7f, .7f, .9f), Satin(0xFFC24A), 2);
    }), Stand = new("wheel's stand", mesh =>
    {
        foreach (var z in new[] { -1.2f, 1.2f })
            foreach (var side in new[] { -1, 1 })
                mesh.Tube([new(side * 2.5f, 0, z * 1.2f + Behind), new(0, Hub, z + Behind)], .2f, Deck.DarkWood, sides: 7);
        mesh.Lamps(new(-5, 3.3f, 2.9f), new(5, 3.3f, 2.9f), 9).Pile(-5, 2.9f, 3.3f).Pile(5, 2.9f, 3.3f);
    });

    /// <summary>A tub with a roof. Its middle is where it hangs.</summary>
    static readonly Prop[] Tubs = [.. Land.Colors(0xFFC62E, 0x2FB8A8, 0xF27AA8, 0x6E8BF0).Select(paint => new Prop("tub", mesh =>
    {
        mesh.Lathe(new(0, -1.75f, 0), [(.55f, 0), (.72f, .1f), (.8f, .72f), (.7f, .72f), (.55f, .2f)], [Satin(paint)], 14, Caps.Both)
            .Lathe(new(0, .06f, 0), [(.92f, 0), (.05f, .42f)], [Satin(paint).Shade(1.1f)], 10, Caps.Both);
        foreach (var side in new[] { -1, 1 })
            mesh.Cylinder(new(side * .7f, -1.1f, 0), .04f, 1.18f, Deck.DarkWood, sides: 5);
    }))];

    public static readonly Prop Landing = new("landing", mesh => mesh.Planks(-5.4f, 5.4f, -3.2f, 3.2f, Floor).Pile(-5.2f, -3, .9f).Pile(5.2f, -3, .9f))
    {
        Life = () => [Ride()],
    };

    static Node Ride()
    {
        Node[] cabins = [.. Enumerable.Range(0, Cabins).Select(i => Tubs[i % Tubs.Length].Moving())];
        var wheel = Wheel.Moving().At(0, Hub, Behind);
        foreach (var (i, cabin) in cabins.Index())
            wheel.Add(cabin.At(OnRim(i, 0).X, OnRim(i, 0).Y));
        return new("ferris wheel")
        {
            new FerrisWheelIdleActivity(StationType.SwampLouisianaLaundry, [.. Crowd.Drivers.Skip(6).Take(4)], wheel, cabins,
                [.. Enumerable.Range(0, 4).Select(place => Standing(-2 - place, 1.5f, 5, 1.5f))], Standing(-.9f, .6f, 0, -3), Standing(1.3f, .8f, 5, 3)),
            Stand.Standing(), wheel,
        };
    }

    /// <param name="cabin">The first is at the bottom, the next ones follow it there.</param>
    static Vector3 OnRim(float cabin, float z) => new Vector3(-float.SinPi(cabin * 2 / Cabins), -float.CosPi(cabin * 2 / Cabins), 0) * Radius + new Vector3(0, 0, z);

    static Pose Standing(float x, float z, float lookX, float lookZ) => Pose.Facing(new(x, Floor, z), new(lookX, Floor, lookZ));
}
