using System.Numerics;
using static Engine.Finish;

namespace Stories;

/// <summary>Where Nobody stands. What light there is, is behind him.</summary>
static class PhoneBooth
{
    const float Half = .62f, Height = 2.5f;

    /// <summary>For the street. Who is in it looks the way of its open side, as people do.</summary>
    public static readonly Prop Street = new("phone booth", mesh => Build(mesh, fine: false));

    /// <summary>For dialogues, around whoever speaks.</summary>
    public static readonly Prop CloseUp = new("phone booth close up", mesh => Build(mesh, fine: true));

    static void Build(MeshBuilder mesh, bool fine)
    {
        Finish frame = Satin(0x7A1026), edge = Satin(0x4A0A1C), light = Lamp(0x5C7CC8), glow = Lamp(0xFFE9A8);
        mesh.Box(new(0, -.04f, 0), new(Half * 2 + .16f, .1f, Half * 2 + .16f), edge, .03f)
            .Box(new(0, Height, 0), new(Half * 2 + .2f, .34f, Half * 2 + .2f), frame, .06f)
            .Box(new(0, Height + .34f, 0), new(Half * 1.5f, .1f, Half * 1.5f), edge, .04f)
            .Box(new(0, Height + .07f, -Half - .1f), new(.9f, .2f, .03f), glow, .02f);
        // He is seen against it.
        mesh.Box(new(0, .5f, Half), new(Half * 2, Height - .5f, .03f), light, 0).Box(new(0, .05f, Half), new(Half * 2, .46f, .06f), frame, .02f);
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var z in new[] { -1, 1 })
                mesh.Box(new(side * Half, 0, z * Half), new(.11f, Height + .02f, .11f), frame, .02f);
            mesh.Box(new(side * Half, .05f, 0), new(.06f, .46f, Half * 2), frame, .02f);
        }
        for (var bar = 1; bar < 4; bar++)
            mesh.Box(new(0, .5f + bar * .5f, Half - .02f), new(Half * 2, .05f, .04f), frame, .01f);
        foreach (var x in new[] { -.21f, .21f })
            mesh.Box(new(x, .5f, Half - .02f), new(.05f, Height - .5f, .04f), frame, .01f);
        if (fine)
            return;
        mesh.Box(new(-.36f, 1.15f, Half - .16f), new(.34f, .52f, .2f), 0x151A33, .03f);
    }
}
