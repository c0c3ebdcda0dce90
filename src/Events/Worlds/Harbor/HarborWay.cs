using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The ride to the harbor, in a long, polite car that nobody has seen.</summary>
static class HarborWay
{
    static readonly Prop Note = new("note", mesh =>
    {
        mesh.Box(default, new(1.5f, .03f, .74f), 0x7ED08A, 0);
        foreach (var side in new[] { -1, 1 })
            mesh.Cylinder(new(0, side > 0 ? .02f : -.03f, 0), .22f, .04f, 0xE4FFE0, sides: 14);
    });

    public static readonly EventWay Way = new(new(0x141C34, 0x56708A), new(new(0xA83A46, 0x5E1A2A), new(0xFFE6A8, 0xF0A030), 0xD8A0A8, MeterTrim.Pinstripes, 0xFFD8A0))
    {
        Land = 0x24384E, Road = Satin(0x4E5A74), Marks = 0xC8A468, Litter = Note,
        Horizon = new("waterfront", mesh =>
        {
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 4; i++)
                {
                    var (x, high) = (side * (13.5f + i * 1.2f), 7f + (i * 5 + side + 1) % 7);
                    mesh.Box(new(x, 0, 6 - i * 9), new(7, high, 7), i % 2 == 0 ? 0x6A4A4E : 0x565070, .1f).Box(new(x, high, 6 - i * 9), new(7.4f, .5f, 7.4f), 0x3A344A, .08f);
                    // Some windows are always lit.
                    for (var window = 0; window < 12; window++)
                        if (2.6f + window / 3 * 2 is var up && up + 1.3f < high)
                            foreach (var turn in new[] { 0, side * 90 })
                                using (mesh.At(x, up, 6 - i * 9, turn))
                                    mesh.Flat(Side.Upright(new(window % 3 * 2.1f - 2.1f, 0, 3.52f), 1, 1.2f), (window * 5 + i * 2) % 7 < 3 ? 0x34344E : Lamp(0xFFC870));
                }
        }),
    };

    /// <summary>The quay on the event's invitation. The ship is dressed with the money that was washed last night.</summary>
    public static readonly Prop Waterfront = new("waterfront", mesh =>
    {
        const int notes = 6;
        foreach (var side in new[] { -1, 1 })
        {
            Vector3 On(float share) => new(side * float.Lerp(1.2f, 13, share), 11.7f + share - 2.4f * share * (1 - share), -14);
            mesh.Tube([.. Enumerable.Range(0, 13).Select(i => On(i / 12f))], .05f, 0xD8DCEA, sides: 5);
            for (var i = 0; i < notes; i++)
                using (mesh.At(On((i + .6f) / notes).X, On((i + .6f) / notes).Y - .42f, -14, pitch: 90, roll: i * 5 % 7 - 3))
                    Note.AddTo(mesh, 0, 0);
            for (var z = 3; z > -7; z -= 3)
                mesh.Cylinder(new(side * 5.6f, 0, z), .3f, .7f, 0x2A2E44, .2f, 12).Ball(new(side * 5.6f, .8f, z), new(.36f, .2f, .36f), 0x2A2E44, 2);
        }
    })
    {
        Life = () => [Quay.Lamps.Standing().At(-5.6f, 0, -6).Scaled(1.19f), WayOut.Air(Fx.Rain(Color.Hex(0xCFE2FF, .6f), 160), new(40, 1, 12), new(0, 17, -9))],
    };
}
