using static Engine.Finish;

namespace Art;

/// <summary>The first row of a drive-in: far too much car, and a post with a loudspeaker on each side.</summary>
public static class DriveIn
{
    /// <summary>The car from the front.</summary>
    public static readonly Prop Car = new("far too much car", mesh =>
    {
        using (mesh.At(turn: 180))
            new CometModel().Build(mesh, default, default);
    }) { IsCloseUp = true };

    public static readonly Prop Speakers = new("loudspeakers", mesh =>
    {
        foreach (var x in new[] { -1.75f, 1.86f })
            mesh.Cylinder(new(x, 0, -.6f), .045f, 1.25f, Satin(0x8A93A6), sides: 10).Box(new(x, 1.2f, -.6f), new(.26f, .36f, .2f), Paint(0xD5DCE8), .05f)
                .Box(new(x, 1.28f, -.49f), new(.16f, .18f, .02f), Satin(0x4A5678), .01f).Cylinder(new(x, 0, -.6f), .22f, .1f, Satin(0xFFC62E), sides: 16);
    }) { IsCloseUp = true };
}
