using static Engine.Finish;

namespace Stories;

/// <summary>The broom that June dreams of while others talk.</summary>
static class Broom
{
    public static readonly Trinket Ready = new("broom", mesh => mesh
        .Tube([new(0, .3f, 0), new(0, 1.5f, 0)], .1f, Satin(0xC88A4A), sides: 10)
        .Box(new(0, .2f, 0), new(1.2f, .2f, .34f), Satin(0xE8392F), .05f)
        .Box(new(0, -.35f, 0), new(1.3f, .56f, .36f), 0xFFD23F, .04f), Roll: -35);
}
