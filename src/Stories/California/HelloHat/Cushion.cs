using static Engine.Finish;

namespace Stories;

/// <summary>A cushion with a place for June's hat.</summary>
static class Cushion
{
    /// <summary>Placed for somebody who carries it before him.</summary>
    public static Mesh Mesh => field ??= Build();

    static Mesh Build()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        Finish red = 0xD8245A, gold = Satin(0xFFC62E);
        using (mesh.At(0, .04f, -.12f))
        {
            mesh.Loft([Ring.Rectangle(0, -.3f, .3f, -.24f, .24f, .1f), Ring.Rectangle(.07f, -.4f, .4f, -.33f, .33f, .08f),
                Ring.Rectangle(.15f, -.28f, .28f, -.22f, .22f, .1f), Ring.Rectangle(.12f, -.1f, .1f, -.08f, .08f, .05f)], [red], Caps.Both, red.Shade(.8f), 80);
            foreach (var x in (int[])[-1, 1])
                foreach (var z in (int[])[-1, 1])
                    mesh.Ball(new(x * .39f, .07f, z * .32f), new(.05f), gold, 2).Tube([new(x * .4f, .04f, z * .33f), new(x * .43f, -.12f, z * .36f)], .035f, gold, .05f, 8);
        }
        return mesh.Build("cushion");
    }
}
