using static Engine.Finish;

namespace Stories;

/// <summary>June feels one coming on.</summary>
static class Broom
{
    public static readonly Trinket Ready = new("broom", mesh => mesh
        .Tube([new(0, .3f, 0), new(0, 2.1f, 0)], .06f, Satin(0xC88A4A), sides: 10)
        .Box(new(0, .25f, 0), new(.9f, .14f, .24f), Satin(0xE8392F), .04f)
        .Box(new(0, -.15f, 0), new(.96f, .42f, .26f), 0xFFD23F, .03f), Roll: -28);
}
