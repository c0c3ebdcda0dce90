using static Engine.Finish;

namespace Events;

/// <summary>A floating lamp beside the road. It has seen the planet, and wanted a ring, too.</summary>
static class Buoy
{
    public static readonly Prop Prop = new("buoy", mesh =>
    {
        mesh.Ball(new(0, 1, 0), new(.42f), Lamp(0xFFD86A), 2);
        using (mesh.At(y: 1, pitch: 12, roll: -18))
            mesh.Lathe(default, [(.58f, 0), (.82f, .03f), (.58f, .06f)], [Satin(0xFF7A36)], 20, Caps.None);
    });
}
