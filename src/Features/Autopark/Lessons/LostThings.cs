using static Engine.Finish;

namespace Features;

/// <summary>The two things that lay under the garbage, with some of it still on them.</summary>
static class LostThings
{
    public static readonly Trinket Box = new("lost box", (mesh, decals) =>
    {
        BenchModels.Toolbox(mesh, decals);
        foreach (var (place, look) in new[] { RarityLook.Common, RarityLook.Epic, RarityLook.Legendary, RarityLook.Rare }.Index())
            using (mesh.At((place - 1.5f) * .42f, .5f - (place - 1.5f) * (place - 1.5f) * .03f, -.2f + place * .09f, roll: (1.5f - place) * 9))
                BenchModels.Card(mesh, decals, look);
        using (mesh.At(1.02f, .95f, .42f, roll: -28, scale: .5f))
            Fish(mesh);
    }, Yaw: 24, Pitch: 14) { Stands = true };

    public static readonly Trinket Car = new("lost car", mesh =>
    {
        AutoparkCars.All.First(car => car.Id == AutoparkCars.TutorialCarId).Model.Build(mesh, default, default);
        using (mesh.At(-.15f, 2.12f, -.05f, turn: 150, roll: 16, scale: 1.15f))
            Fish(mesh);
        using (mesh.At(.55f, 1.42f, -1.3f, turn: 40))
            mesh.Tube([new(-.36f, .02f, .1f), new(0, .16f, 0), new(.34f, 0, .14f)], .09f, 0xFFD23F, .03f).Tube([new(0, .16f, 0), new(.06f, 0, -.34f)], .09f, 0xFFD23F, .03f);
    }, Yaw: 148, Pitch: 14) { Stands = true };

    /// <summary>A fish, as far as the cats have left it.</summary>
    static void Fish(MeshBuilder mesh)
    {
        Finish bone = 0xFFF8EA;
        mesh.Tube([default, new(0, .8f, 0)], .045f, bone);
        for (var rib = 1; rib <= 3; rib++)
            mesh.Tube([new(-.24f, rib * .19f - .08f, 0), new(0, rib * .19f, 0), new(.24f, rib * .19f - .08f, 0)], .04f, bone);
        mesh.Ball(new(0, .98f, 0), new(.28f, .36f, .15f), Satin(0x6FB4D8));
        foreach (var side in new[] { 1, -1 })
            mesh.Ball(new(.07f, 1.04f, side * .12f), new(.1f, .1f, .05f), 0xFFFFFF).Ball(new(.07f, 1.04f, side * .16f), new(.045f, .045f, .03f), 0x1B2545);
    }
}
