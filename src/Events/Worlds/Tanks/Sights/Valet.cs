namespace Events;

/// <summary>Romano's parking service, with a tank that he has flattened.</summary>
static class Valet
{
    public static readonly Prop Model = new("valet", mesh =>
    {
        mesh.Slab(-4, 4.2f, -2.8f, 2.6f, -.05f, .16f, .8f, Toy.Cream, .05f).Slab(-3.7f, 3.9f, -2.5f, 2.3f, 0, .13f, .6f, 0xC9B8E8, .005f)
            .Cylinder(new(-2.9f, .1f, .8f), .08f, 2.4f, 0xFFFFFF, sides: 6)
            .Board(SignPainter.Word("VALET", 2, .8f, SignColors.Purple), -2.9f, 2.2f, .92f, 0xFFF4DC, .14f, legs: false);
        using (mesh.At(.2f, .12f, -.4f, turn: 8))
            mesh.Copy(Flat());
    })
    {
        Life = () => [Habit.Of(PlaygroundHosts.Romano, "Explain", 6).At(3.2f, .14f, 1.5f).Turned(200)],
    };

    /// <summary>The tank that he has parked on it.</summary>
    public static readonly Prop Parked = new("parked tank", mesh =>
    {
        using (mesh.At(y: .62f, roll: 3))
            ToyTanks.Scout.Build(mesh, Toy.Orange.Color, Color.White);
    });

    /// <summary>The flat tank. From above, it is as good as new.</summary>
    static Node Flat()
    {
        var tank = new Prop("flat tank", mesh => ToyTanks.DuckCarrier.Build(mesh, Toy.Blue.Color, Color.White)).Standing();
        tank.Transform.LocalScale = new(1.35f, .26f, 1.25f);
        return new("flat") { tank };
    }
}
