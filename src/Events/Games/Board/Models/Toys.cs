using static Engine.Finish;

namespace Events;

/// <summary>The toys in the corners around the wheel, and how all toys of the board are made.</summary>
static class Toys
{
    static readonly MeshShelf<string> Meshes = new();

    /// <summary>One for each corner, from the far left one clockwise.</summary>
    public static IEnumerable<Node> Corners() =>
        [Part("cactus", Cactuses), Part("mesa", Mesa), Part("palm", Palm), Part("pump", Pump)];

    /// <summary>A part of a toy. Its name tells it from all other parts on the board.</summary>
    public static Node Part(string name, Action<MeshBuilder> build) =>
        new(name) { new MeshRenderer { Material = SignPainter.Material, Mesh = Meshes.Get(name, () => Build(name, build)) } };

    /// <param name="isNear">Whether it is seen from close by, and needs all its detail.</param>
    public static Mesh Build(string name, Action<MeshBuilder> build, bool isNear = true)
    {
        var mesh = new MeshBuilder { CloseUp = isNear, FromAfar = !isNear };
        build(mesh);
        return mesh.Build(name);
    }

    static void Cactuses(MeshBuilder mesh)
    {
        Plants.Cactus(0).AddTo(mesh, -2.42f, -2.95f, 10, .38f);
        Plants.PricklyPear.AddTo(mesh, -1.85f, -3.12f, 30, .36f);
    }

    static void Mesa(MeshBuilder mesh)
    {
        using (mesh.At(2.42f, 0, -2.72f, scale: .17f))
            Rocks.Mesa(mesh, Land.Nevada, 3.6f, 2.6f, 4.6f, 4);
    }

    static void Palm(MeshBuilder mesh)
    {
        Plants.Palm(0).AddTo(mesh, 2.45f, 3.1f, 40, .3f);
        Animals.Flamingo.AddTo(mesh, 1.9f, 3.25f, 20, .36f);
    }

    static void Pump(MeshBuilder mesh)
    {
        using var _ = mesh.At(-2.3f, 0, 3.12f, 14, .62f);
        mesh.Box(default, new(.72f, 1.4f, .5f), Satin(0xE8392F), .1f).Box(new(0, 1.35f, 0), new(.8f, .3f, .58f), Satin(0xFFF4DF), .08f)
            .Ball(new(0, 1.95f, 0), new(.32f, .32f, .2f), Lamp(0xFFE9A0));
        mesh.Panel(Side.Upright(new(0, .75f, .25f), .5f, .42f), Satin(0xFFFFFF), .06f);
        mesh.Tube([new(.36f, 1.2f, .05f), new(.62f, 1.1f, .08f), new(.62f, .4f, .1f), new(.44f, .26f, .1f)], .045f, 0x2B2C33, sides: 8);
    }
}
