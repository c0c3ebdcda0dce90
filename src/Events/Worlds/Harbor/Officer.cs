namespace Events;

/// <summary>The harbor police. He has watched the sea since Tuesday, and the sea has done nothing.</summary>
static class Officer
{
    static readonly PersonLook Look = Crowd.Drivers[0] with
    {
        Name = "officer", Outfit = Outfit.Uniform, Top = 0x3A4E86, Accent = 0xFFC24A, Pants = 0x2A3050,
        Hat = Hat.PeakedCap, HatColor = 0x2A3050, Extras = [Extra.Moustache],
    };

    /// <summary>A folding chair, and what he needs for a long night.</summary>
    public static readonly Prop Post = new("post", mesh => mesh
        .Cylinder(new(-.1f, .02f, .75f), .14f, .3f, 0xFFF1DC, sides: 8, cap: 0x5A3424).Box(new(.05f, .02f, -.8f), new(.5f, .2f, .4f), 0xF29AB8, .03f))
    {
        Life = () => [Habit.Of(Look, "LookAround").Turned(90)],
    };
}
