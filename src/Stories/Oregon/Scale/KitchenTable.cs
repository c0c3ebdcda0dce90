using static Engine.Finish;

namespace Stories;

/// <summary>A table with room for two hats.</summary>
static class KitchenTable
{
    /// <summary>The height of its top, on which things are put.</summary>
    public const float Height = 1.02f;

    public static readonly Prop Model = new("kitchen table", mesh =>
    {
        mesh.Box(new(0, .92f, 0), new(1.5f, .1f, .9f), Satin(0xE8392F), .04f).Box(new(0, .84f, 0), new(1.3f, .1f, .7f), 0xFFF4DF, .02f);
        foreach (var x in new[] { -.6f, .6f })
            foreach (var z in new[] { -.32f, .32f })
                mesh.Cylinder(new(x, 0, z), .05f, .9f, 0x8A5A32, .04f, 10);
    });
}
