using static Engine.Finish;

namespace Stories;

/// <summary>Lily's phone, which gets every step from her pedometer.</summary>
static class TinyPhone
{
    /// <summary>Placed for somebody who holds it in both hands.</summary>
    public static Mesh Mesh => field ??= Build();

    static Mesh Build()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        using (mesh.At(0, .06f, -.1f, pitch: 40))
            mesh.Box(default, new(.24f, .42f, .05f), Satin(0x2E3244), .03f).Box(new(0, .03f, .026f), new(.19f, .32f, .01f), Lamp(0xC8F0A8), .01f);
        return mesh.Build("phone");
    }
}
