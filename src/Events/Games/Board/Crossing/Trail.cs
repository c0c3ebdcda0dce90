using System.Numerics;

namespace Events;

/// <summary>The course of one road, from the crossing to its partner.</summary>
/// <param name="Plaza">How many metres of it are covered by the crossing.</param>
sealed record Trail(Vector3 From, Vector3 Bend, Vector3 To, float Plaza)
{
    const int Steps = 40;

    /// <summary>In metres.</summary>
    public float Length { get; } = Enumerable.Range(0, Steps).Sum(i => Vector3.Distance(At(From, Bend, To, i / (float)Steps), At(From, Bend, To, (i + 1f) / Steps)));

    /// <param name="share">0 is the edge of the crossing, 1 is the road's end.</param>
    public Vector3 At(float share) => At(From, Bend, To, float.Lerp(Plaza / Length, 1, share));

    /// <summary>The road's direction at a point.</summary>
    public Vector3 Ahead(float share) => Vector3.Normalize(At(share + .01f) - At(share - .01f));

    /// <summary>Builds a strip along the road, between two distances from its middle. Seen from the crossing, positive distances are on the right.</summary>
    public void Strip(MeshBuilder mesh, float from, float to, float left, float right, float height, Finish finish)
    {
        var steps = Math.Max(1, (int)((to - from) * Steps));
        for (var i = 0; i < steps; i++)
        {
            float start = float.Lerp(from, to, i / (float)steps), end = float.Lerp(from, to, (i + 1f) / steps);
            Vector3 a = At(start), b = At(end), across = Side(start), beyond = Side(end), up = new(0, height, 0);
            mesh.Quad(a + across * right + up, b + beyond * right + up, b + beyond * left + up, a + across * left + up, finish);
        }
    }

    public Vector3 Side(float share)
    {
        var way = Ahead(share);
        return new(-way.Z, 0, way.X);
    }

    static Vector3 At(Vector3 from, Vector3 bend, Vector3 to, float share) => Vector3.Lerp(Vector3.Lerp(from, bend, share), Vector3.Lerp(bend, to, share), share);
}
