using static Engine.Finish;

namespace Events;

/// <summary>The garage in which the car rests when all roads are built. It pops up in the middle of the crossing, and faces the board.</summary>
sealed class ToyGarage : Component
{
    const float Wide = 1.5f, Deep = 2.3f, High = 1.15f;

    readonly Node _door = Toys.Part("garage door", mesh =>
    {
        for (var slat = 0; slat < 5; slat++)
            mesh.Box(new(0, slat * .19f, 0), new(Wide - .3f, .17f, .06f), Satin(slat % 2 == 0 ? 0xFFFFFF : 0xFFD24A), .02f);
    });

    /// <summary>How far the door is open, from 0 to 1.</summary>
    public float Open { set => _door.Transform.LocalScale = new(1, Math.Max(.001f, 1 - value), 1); }

    protected override void OnCreate()
    {
        _door.Transform.LocalPosition = new(0, .04f, Deep / 2 - .02f);
        Node.Add(_door, Toys.Part("garage", mesh =>
        {
            foreach (var side in new[] { -1, 1 })
                mesh.Box(new(side * (Wide / 2 - .07f), 0, 0), new(.14f, High, Deep), Satin(0xFF8A5A), .03f);
            mesh.Box(new(0, 0, -Deep / 2 + .07f), new(Wide, High, .14f), Satin(0xE8703A), .03f).Box(new(0, 0, -.05f), new(Wide - .2f, .03f, Deep - .2f), 0x3A4058)
                .Box(new(0, High, 0), new(Wide + .22f, .16f, Deep + .24f), Satin(0x2A86F4), .06f).Box(new(0, High + .14f, 0), new(Wide - .1f, .04f, Deep - .1f), Satin(0x6AB4FF), .02f)
                .Cylinder(new(0, High + .17f, 0), .5f, .05f, Satin(0xFFF4DF), sides: 32)
                .Cylinder(new(0, High + .2f, 0), .38f, .05f, Satin(0xE8392F), sides: 32)
                .Cylinder(new(0, High + .23f, 0), .2f, .05f, Satin(0xFFD24A), sides: 24)
                .Box(new(0, High - .16f, Deep / 2 - .05f), new(Wide, .2f, .14f), Satin(0xFFF4DF), .03f);
        }));
    }
}
