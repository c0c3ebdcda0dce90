using static Engine.Finish;

namespace Events;

partial class Evening
{
    static Lighting Moonlight => Lighting.Display with { ToSun = new(.5f, .8f, 1), Surfaces = new(.9f, .86f, .98f), Rim = .8f };

    /// <summary>Mama Roux delivers in person, and the pot sits in front. Her boat rides its own bow wave, shaken by its engine.</summary>
    static Node SwampCar(Kit kit)
    {
        var model = new AirboatModel(SwampCrew.MamaRoux);
        var airboat = Stages.Model("mama roux's boat", mesh =>
        {
            model.Build(mesh, 0xFF7A2E, 0xFFF0D8);
            mesh.Lathe(new(0, .46f, -1.2f), [(.42f, 0), (.5f, .08f), (.5f, .62f), (.56f, .64f), (.56f, .72f), (.46f, .72f)], [Satin(0x39404F)], 28, cap: 0xD8642A)
                .Tube([new(.1f, 1.1f, -1.2f), new(.5f, 1.72f, -1.3f)], .05f, Satin(0xC98A4B), sides: 8);
        }).Placed(yaw: 68, shadow: false);
        // Only the propeller is added: the wake is a picture of its own.
        airboat.Add(model.Life()[0]);
        var view = kit.Stage(new("airboat") { airboat }, 480, 330, new(0, 1.3f, 0), 5.6f, 7, 0, 14, Moonlight);
        var boat = Node.Ui("swamp car").With(
            Node.Ui("afloat").With(view.At(Corner.Center, 0, 34).Stirring(new Bob(1, 0, .3f))).Stirring(new Bob(7, 2.5f, 5.5f)),
            Drawn(SwampArt.Wave).At(Corner.Center, 10, -104).Stirring(new Bob(0, 2, 5.5f, Phase: 1)));
        foreach (var (i, (x, y)) in new[] { (226, -52), (254, -76), (-222, -66) }.Index())
            boat.With(Drawn(SwampArt.Droplet).At(Corner.Center, x, y).Stirring(new Bob(20, 30, 3, Phase: i * 2.1f)));
        return boat;
    }
}
