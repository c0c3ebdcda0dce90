using static Engine.Finish;

namespace Stories;

partial class Clues
{
    /// <summary>A tree that the lumberjacks brought along to cut down. They got as far as one notch.</summary>
    public static readonly Trinket PottedTree = new("potted tree", (mesh, decals) =>
    {
        Finish clay = Satin(0xD8703E), bark = Satin(0x9A6040), green = Satin(0x2FA868), light = Satin(0x4CC47E);
        mesh.Lathe(new(0, -1.3f, 0), [(.42f, 0), (.62f, .62f), (.74f, .64f), (.76f, .84f), (.62f, .85f)], [clay], 32, cap: 0x5A3A2A);
        mesh.Cylinder(new(0, -.5f, 0), .17f, .8f, bark, .14f, 16);
        // The notch: fresh wood, in the shape of a slice of pie.
        using (mesh.At(.09f, -.12f, .1f, turn: 38))
            mesh.Extrude([new(-.16f, 0), new(.2f, .13f), new(.2f, -.13f)], -.14f, .14f, 0xFFE0A8, .01f);
        foreach (var (y, radius, height) in new[] { (.14f, .92f, .8f), (.56f, .74f, .74f), (.98f, .52f, .72f) })
            mesh.Lathe(new(0, y, 0), [(radius * .94f, -.06f), (radius, 0), (radius * .55f, height * .5f), (.03f, height)], [green, light, light], 9, Caps.Both, cap: 0x1F7A4C, smoothing: 20);
        // It has made itself at home.
        foreach (var side in Sides)
            mesh.Ball(new(side * .17f, .5f, .62f), new(.09f, .12f, .06f), White, 3).Ball(new(side * .16f, .5f, .67f), new(.045f, .06f, .03f), Glass(Ink), 3);
        mesh.Tube([new(-.13f, .3f, .76f), new(0, .23f, .79f), new(.13f, .3f, .76f)], .025f, Dark);
        decals.Paint(mesh, Side.Upright(new(0, -1.12f, .66f), .66f, .3f), canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 66, 30), 0xFFF6E0);
            canvas.Text("JACK", 33, 22, 20, 0xB8442E);
        }, fine: 3);
    }, -14, 8);
}
