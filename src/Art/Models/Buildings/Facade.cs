using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>Parts of a front wall. They are built against a wall that stands at Z 0 and looks to +Z, on a floor at Y 0.</summary>
public static class Facade
{
    static readonly Finish Pane = Glass(0x35597A), Gleam = Satin(0x6FA9CF), White = 0xFFFFFF, Warm = new(Color.Hex(0xFFD98A), (Surface)100);

    public static MeshBuilder Window(this MeshBuilder mesh, float x, float y, float width, float height, Finish? frame = null)
    {
        var around = Satin(frame ?? White);
        mesh.Box(new(x, y - .08f, 0), new(width + .2f, height + .18f, .14f), around, .04f);
        var pane = Side.Upright(new(x, y, .075f), width, height);
        mesh.Flat(pane, Pane);
        foreach (var (from, to) in new[] { (.12f, .3f), (.38f, .44f) })
            mesh.Quad(pane.Point(from, 0, .004f), pane.Point(to, 0, .004f), pane.Point(to + .24f, 1, .004f), pane.Point(from + .24f, 1, .004f), Gleam);
        return mesh.Box(new(x, y - .15f, .1f), new(width + .36f, .1f, .28f), around);
    }

    public static MeshBuilder Door(this MeshBuilder mesh, float x, Finish finish, float width = 1, float height = 2.1f)
    {
        mesh.Box(new(x, 0, 0), new(width + .24f, height + .14f, .14f), White, .04f);
        mesh.Box(new(x, .02f, .06f), new(width, height, .06f), Satin(finish));
        mesh.Flat(Side.Upright(new(x, height * .46f, .095f), width * .62f, height * .42f), Pane);
        mesh.Box(new(x + width * .36f, height * .36f, .12f), new(.07f, .24f, .07f), Satin(0xFFD866));
        return mesh.Box(new(x, -.02f, .25f), new(width + .5f, .1f, .55f), 0xD8CFC2, .03f);
    }

    /// <summary>A lit hatch over a counter, where food is handed out.</summary>
    public static MeshBuilder Hatch(this MeshBuilder mesh, float x, float width, Finish frame, Finish counter) => mesh
        .Box(new(x, .95f, .02f), new(width + .3f, 1.5f, .14f), frame, .04f)
        .Flat(Side.Upright(new(x, 1.1f, .1f), width, 1.2f), Warm)
        .Box(new(x, .92f, .3f), new(width + .7f, .16f, .75f), counter, .05f)
        .Box(new(x, .3f, .08f), new(width + .2f, .62f, .1f), frame.Shade(1.25f));

    /// <summary>A garage gate, its shutter half rolled up, with light inside.</summary>
    public static MeshBuilder Gate(this MeshBuilder mesh, float x, float width, float height, Finish frame)
    {
        mesh.Box(new(x, 0, .01f), new(width + .36f, height + .24f, .18f), frame, .05f);
        mesh.Flat(Side.Upright(new(x, 0, .105f), width, height), 0x262A35);
        mesh.Flat(Side.Upright(new(x, height * .5f, .11f), width * .7f, .08f), Lamp(0xFFF3C4));
        for (var i = 0; i < 3; i++)
            mesh.Box(new(x, height - .24f - i * .25f, .12f), new(width, .22f, .08f), Satin(0xC6CDD8).Shade(1 - i * .05f));
        return mesh;
    }

    /// <summary>A striped awning from the wall out, with a scalloped edge.</summary>
    public static MeshBuilder Awning(this MeshBuilder mesh, float left, float right, float y, float depth, float drop,
        Finish first, Finish second, float stripe = .6f)
    {
        var count = (int)MathF.Round((right - left) / stripe);
        var width = (right - left) / count;
        float low = y - drop, hem = low - .28f, edge = .1f + depth;
        for (var i = 0; i < count; i++)
        {
            var finish = i % 2 == 0 ? first : second;
            var shaded = finish.Shade(.93f);
            float a = left + i * width, b = a + width, middle = (a + b) / 2;
            mesh.Quad(new(a, low, edge), new(b, low, edge), new(b, y, .1f), new(a, y, .1f), finish);
            mesh.Quad(new(a, y - .06f, .1f), new(b, y - .06f, .1f), new(b, low - .06f, edge), new(a, low - .06f, edge), finish.Shade(.7f));
            mesh.Quad(new(a, hem, edge + .02f), new(b, hem, edge + .02f), new(b, low, edge), new(a, low, edge), shaded);
            for (var k = 0; k < 4; k++)
            {
                var (sin, cos) = MathF.SinCos(MathF.PI * (1 + k / 4f));
                var (nextSin, nextCos) = MathF.SinCos(MathF.PI * (1 + (k + 1) / 4f));
                mesh.Triangle(new(middle, hem, edge + .02f), new(middle + cos * width / 2, hem + sin * .17f, edge + .02f),
                    new(middle + nextCos * width / 2, hem + nextSin * .17f, edge + .02f), shaded);
            }
        }
        Vector3 back = new(0, y, .1f), down = new(0, low, .1f), front = new(0, low, edge), toLeft = new(left, 0, 0), toRight = new(right, 0, 0);
        return mesh.Triangle(back + toLeft, down + toLeft, front + toLeft, first).Triangle(back + toRight, front + toRight, down + toRight, first);
    }
}
