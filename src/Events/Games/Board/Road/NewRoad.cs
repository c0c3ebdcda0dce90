using System.Numerics;

namespace Events;

/// <summary>Which way the new road goes, from left to right behind the board.</summary>
static class NewRoad
{
    public static Vector3 At(float x) => new(x, 0, -9.2f + MathF.Sin((x / 13.2f + .5f) * 5.2f + .4f) * .85f);

    /// <summary>Lies beside a point of the road: a positive width is towards the player.</summary>
    public static void Strip(MeshBuilder mesh, float from, float to, float near, float far, float height, Finish finish)
    {
        var steps = Math.Max(1, (int)((to - from) / .33f));
        for (var i = 0; i < steps; i++)
        {
            Vector3 a = At(float.Lerp(from, to, i / (float)steps)), b = At(float.Lerp(from, to, (i + 1f) / steps));
            mesh.Quad(a + new Vector3(0, height, near), b + new Vector3(0, height, near), b + new Vector3(0, height, -far), a + new Vector3(0, height, -far), finish);
        }
    }
}
