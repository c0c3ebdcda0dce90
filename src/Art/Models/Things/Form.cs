using System.Numerics;

namespace Art;

/// <summary>Lines and turns for things that face the viewer.</summary>
public static class Form
{
    /// <summary>Points on a part of an upright oval, in degrees from the right.</summary>
    public static Vector3[] Arc(Vector3 middle, float radiusX, float radiusY, float from, float to, int steps = 16)
    {
        var points = new Vector3[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(float.Lerp(from, to, (float)i / steps)));
            points[i] = middle + new Vector3(cos * radiusX, sin * radiusY, 0);
        }
        return points;
    }

    /// <summary>What is turned on a lathe here shows its top to the viewer.</summary>
    public static MeshBuilder.Scope Facing(this MeshBuilder mesh, float x = 0, float y = 0, float z = 0) => mesh.At(x, y, z, pitch: -90);
}
