using static Engine.Finish;

namespace Stories;

/// <summary>The phone booth in which Nobody stands. Its light is behind him, so that only his shape is seen.</summary>
static class PhoneBooth
{
    /// <summary>The booth for scenes. Its open side is where people look who stand in it.</summary>
    public static readonly Prop Street = new("phone booth", mesh => Build(mesh, .62f, 2.5f, hasPhone: true));

    /// <summary>The booth for dialogues, around the speaker.</summary>
    public static readonly Prop CloseUp = new("phone booth close up", mesh => Build(mesh, .56f, 1.86f, hasPhone: false));

    static readonly Sign Phone = SignPainter.Paint(1.6f, .3f, canvas =>
    {
        canvas.Clear(SignPainter.Ink(Color.Hex(0xFFE9A8)));
        SignPainter.Text(canvas, "PHONE", 80, 15, 150, 27, new(default, default, Color.Hex(0x7A1026), Color.Hex(0xFFE9A8)));
    }, fillsScreen: true);

    static void Build(MeshBuilder mesh, float half, float height, bool hasPhone)
    {
        Finish frame = Satin(0x7A1026), edge = Satin(0x4A0A1C), light = Lamp(0x5C7CC8), glow = Lamp(0xFFE9A8);
        mesh.Box(new(0, -.04f, 0), new(half * 2 + .16f, .1f, half * 2 + .16f), edge, .03f)
            .Box(new(0, height, 0), new(half * 2 + .2f, .24f, half * 2 + .2f), frame, .06f)
            .Box(new(0, height + .24f, 0), new(half * 1.5f, .1f, half * 1.5f), edge, .04f)
            .Box(new(0, height + .04f, -half - .1f), new(.86f, .17f, .03f), glow, .02f);
        using (mesh.At(0, height + .05f, -half - .121f, turn: 180))
            mesh.Picture(Side.Upright(default, .8f, .15f), Phone.UpperLeft, Phone.LowerRight, glow);
        // The lit wall behind him.
        mesh.Box(new(0, .5f, half), new(half * 2, height - .5f, .03f), light, 0).Box(new(0, .05f, half), new(half * 2, .46f, .06f), frame, .02f);
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var z in new[] { -1, 1 })
                mesh.Box(new(side * half, 0, z * half), new(.11f, height + .02f, .11f), frame, .02f);
            mesh.Box(new(side * half, .05f, 0), new(.06f, .46f, half * 2), frame, .02f);
        }
        for (var bar = 1; .5f + bar * .45f < height; bar++)
            mesh.Box(new(0, .5f + bar * .45f, half - .02f), new(half * 2, .05f, .04f), frame, .01f);
        foreach (var x in new[] { -.21f, .21f })
            mesh.Box(new(x, .5f, half - .02f), new(.05f, height - .5f, .04f), frame, .01f);
        if (hasPhone)
            mesh.Box(new(-.36f, 1.15f, half - .16f), new(.34f, .52f, .2f), 0x151A33, .03f);
    }
}
