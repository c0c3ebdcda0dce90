using static Engine.Finish;

namespace Game;

/// <summary>The largest of the balloon men. He ran out of air in the middle of a wave.</summary>
static class SleepyWaver
{
    static readonly Finish Cloth = Satin(0xFF9A2E);

    public static readonly Prop Flat = new("flat waver", mesh =>
    {
        mesh.Cylinder(default, .8f, .5f, 0x39404F, sides: 12).Ball(new(1.3f, .3f, .4f), new(1.6f, .34f, .7f), Cloth, 2)
            .Ball(new(3.5f, .3f, .8f), new(1.2f, .36f, .8f), Cloth, 2);
        using (mesh.At(3.5f, .62f, .8f, pitch: -90))
            mesh.Face(default, .55f);
        foreach (var z in new[] { -.9f, 2.3f })
            mesh.Tube([new(2.4f, .2f, .7f), new(2.7f, .15f, (z + .7f) / 2), new(3.4f, .12f, z)], .22f, Cloth, .14f, 7);
    });

    public static readonly Prop Awake = new("great waver", mesh => mesh.Lathe(default, [(1.7f, 0), (1.5f, .35f)], [0x39404F], 20, cap: 0xFFC62E))
    {
        Life = () => [HelloThereSights.Waver(0xFF9A2E).Standing().At(0, .3f).Scaled(1.55f)],
    };
}
