using System.Numerics;

namespace Art;

partial class Sculptor
{
    /// <summary>A stripe around the body.</summary>
    public void Band(Finish color, float bottom, float top, float lift = .01f)
    {
        var sides = Corners(28, 10);
        mesh.Loft([torso.Ring(bottom, sides), torso.Ring(bottom, sides, lift), torso.Ring(top, sides, lift), torso.Ring(top, sides)], [color], Caps.None);
    }

    /// <summary>A piece of cloth on the front of the body, with soft edges.</summary>
    /// <param name="bottom">Share of the body's height, as top.</param>
    public void Patch(Finish color, float left, float right, float bottom, float top, float lift = .03f)
    {
        var across = fine ? Math.Max(3, (int)((right - left) * 20)) : 2;
        var edge = Math.Min(.012f, lift);
        // The cloth bends where the body does, or the body would show through.
        float[] levels = [bottom, .. TorsoShape.Levels.Where(up => up > bottom + .02f && up < top - .02f), top];
        Vector3[][] rings = [Row(bottom, -edge), .. levels.Select(up => Row(up, lift)), Row(top, -edge)];
        mesh.Loft(rings, [color], Caps.None, smoothing: 50);

        // From right to left over the cloth and back inside the body.
        Vector3[] Row(float up, float height)
        {
            var row = new Vector3[across + 3];
            for (var i = 0; i <= across; i++)
                row[i + 1] = torso.Front(float.Lerp(right, left, i / (float)across), up, height);
            row[0] = torso.Front(right, up, -edge);
            row[^1] = torso.Front(left, up, -edge);
            return row;
        }
    }
}
