using static Engine.Finish;

namespace Stories;

/// <summary>What June takes along to a road without a pump.</summary>
static class Suitcase
{
    /// <summary>Placed for somebody who holds it in both hands.</summary>
    public static Mesh Mesh
    {
        get
        {
            if (field is null)
            {
                var mesh = new MeshBuilder { CloseUp = true };
                Build(mesh);
                field = mesh.Build("suitcase");
            }
            return field;
        }
    }

    /// <summary>The suitcase seen from the front.</summary>
    public static readonly Trinket Packed = new("packed suitcase", mesh =>
    {
        using (mesh.At(turn: 180))
            Build(mesh);
    });

    /// <summary>The suitcase, and what sticks out of it.</summary>
    static void Build(MeshBuilder mesh)
    {
        Finish leather = 0xC8762E, strap = 0x7A4220, brass = Paint(0xF5AC2A), red = Satin(0xE8392F), steel = Paint(0xD5DCE8), rubber = 0x2B2C33;
        using (mesh.At(0, -.2f, -.06f, turn: 180))
        {
            mesh.Box(default, new(.78f, .46f, .25f), leather, .05f).Box(new(0, .29f, 0), new(.8f, .03f, .27f), strap, .01f)
                .Tube([new(-.12f, .46f, 0), new(-.1f, .54f, 0), new(.1f, .54f, 0), new(.12f, .46f, 0)], .022f, strap, sides: 8);
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * .24f, -.005f, 0), new(.07f, .475f, .268f), strap, .01f).Box(new(side * .24f, .25f, .137f), new(.09f, .07f, .02f), brass, .01f);
            mesh.Box(new(.02f, .06f, .128f), new(.24f, .16f, .01f), 0x21B08A, .01f).Ball(new(.02f, .14f, .134f), new(.05f, .05f, .01f), 0xFFE04A, 1);
            // A nozzle, with its hose.
            mesh.Tube([new(.3f, .4f, 0), new(.34f, .56f, 0), new(.44f, .66f, .02f)], .05f, red, .045f, 10)
                .Tube([new(.44f, .66f, .02f), new(.56f, .72f, .03f), new(.68f, .66f, .04f)], .03f, steel, .024f, 10)
                .Tube([new(.35f, .5f, .05f), new(.45f, .5f, .07f), new(.48f, .6f, .05f)], .014f, rubber, sides: 6)
                .Tube([new(-.3f, .42f, 0), new(-.36f, .6f, .02f), new(-.5f, .62f, .05f), new(-.55f, .4f, .08f), new(-.5f, .1f, .1f), new(-.4f, .02f, .1f)], .032f, rubber, sides: 8);
        }
    }
}
