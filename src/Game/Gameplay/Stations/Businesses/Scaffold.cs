using static Engine.Finish;

namespace Game;

/// <summary>Poles, planks and cloths around a house that is worked on.</summary>
static class Scaffold
{
    const float Side = 5.75f, Back = -7, Front = -1.85f, Level = 2.2f, Top = 5.4f;

    static readonly Finish Pole = Satin(0xC9CFD8), Plank = 0xD9A05A, Cloth = 0xFFF4DF;

    public static Node Make(Color accent)
    {
        var mesh = new MeshBuilder();
        for (var i = 0; i < 5; i++)
        {
            var x = i * Side / 2 - Side;
            mesh.Cylinder(new(x, 0, Front), .08f, Top, Pole, sides: 6);
            for (var row = 0; i < 4 && row < 2; row++)
                if ((i + row) % 2 == 0)
                    mesh.Flat(Engine.Side.Upright(new(x + Side / 4, row * Level + .45f, Front + .1f), Side / 2 - .25f, Level - .5f), row == 0 ? Cloth : accent);
        }
        foreach (var side in new[] { -1, 1 })
            mesh.Cylinder(new(side * Side, 0, Back), .08f, Top, Pole, sides: 6);
        for (var row = 1; row < 3; row++)
        {
            mesh.Box(new(0, row * Level, Front + .25f), new(2 * Side + .3f, .1f, .6f), Plank);
            mesh.Tube([new(-Side, row * Level + .9f, Front + .5f), new(Side, row * Level + .9f, Front + .5f)], .04f, Pole);
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * Side, row * Level, (Front + Back) / 2), new(.5f, .1f, Front - Back), Plank);
        }
        mesh.Tube([new(-Side, 0, Front + .05f), new(-Side / 2, Level, Front + .05f), new(-Side, 2 * Level, Front + .05f)], .05f, Pole);
        return new("scaffold") { new MeshRenderer { Mesh = mesh.Build("scaffold"), Material = SignPainter.Material } };
    }
}
