using static Engine.Finish;

namespace Stories;

/// <summary>She had one ready.</summary>
static class Pail
{
    public static Mesh Mesh => field ??= new MeshBuilder { CloseUp = true }
        .Lathe(new(0, -.25f, -.12f), [(.17f, 0), (.19f, .02f), (.26f, .42f), (.28f, .44f), (.25f, .44f), (.18f, .08f)], [Satin(0xB4C0D4)], 24, cap: 0x7A869C)
        .Build("pail");
}
