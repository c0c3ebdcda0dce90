using static Engine.Finish;

namespace Events;

/// <summary>The largest stone that anybody has met, and such a listener.</summary>
static class Josephine
{
    /// <summary>Her gleam. It is small and rare, so that one sees it only from the corner of the eye.</summary>
    public static ParticleSystem Gleam() => new()
    {
        Sprite = Surfaces.Sparkle(0xFFFFFF), Rate = 1.5f, Lifetime = (.8f, 1.3f), StartSpeed = 0, StartSize = (1.4f, 2.6f), SizeOverLife = Fx.Swell,
        Spin = (30, 60), Shape = new(EmitterKind.Box) { Scale = new(5.4f, .6f, 2.6f) }, Loop = true,
    };

    public static readonly Finish Color = Jewels.Colors[1];

    /// <summary>The emblem of the quarry.</summary>
    public static readonly Prop Portrait = new("josephine", Enthroned);

    /// <summary>Josephine asleep, in the ground up to her waist.</summary>
    public static void HalfDugOut(MeshBuilder mesh)
    {
        foreach (var (radius, y, finish) in new[] { (4.95f, .02f, 0xA888C8), (4.6f, .03f, 0x9676BA), (4.2f, .04f, 0x8466A8) })
            mesh.Loft([Ring.Shape(y, 14, i => radius * (.95f + i * 5 % 3 * .05f))], [finish], Caps.Top);
        using (mesh.At(0, .8f, 0, turn: 12, roll: 9, pitch: 12))
            mesh.Jewel(3.95f, Color, 12);
        for (var i = 0; i < 12; i++)
            mesh.Rock(new(MathF.Cos(i * .53f) * 4.3f, 0, MathF.Sin(i * .53f) * 4.3f), new(.95f, .7f, .85f), 0xB493D0, i, .25f, 0);
    }

    /// <summary>Josephine on a cushion, at last.</summary>
    public static void Enthroned(MeshBuilder mesh)
    {
        Finish velvet = Satin(0x5A2EA8), gold = Satin(0xFFC62E);
        mesh.Slab(-5.2f, 5.2f, -3.6f, 3.2f, 0, .5f, .8f, Satin(0xFFF4DC), .1f);
        mesh.Slab(-4.6f, 4.6f, -3.1f, 2.7f, .45f, 1.25f, 1.6f, velvet, .5f);
        foreach (var x in new[] { -1, 1 })
            mesh.Ball(new(x * 4.5f, .95f, 2.5f), new(.34f), gold, 1).Cylinder(new(x * 4.5f, .3f, 2.6f), .26f, .6f, gold, .1f, 8);
        using (mesh.At(0, 5, -.5f, turn: 9, pitch: 9))
            mesh.Jewel(4.3f, Color, 12);
    }
}
