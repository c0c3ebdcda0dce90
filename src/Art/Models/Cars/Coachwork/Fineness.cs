using System.Numerics;

namespace Art;

static class Fineness
{
    extension(MeshBuilder mesh)
    {
        /// <summary>The number of steps for a curve, which depends on where the model is seen: from close by, on the road, or far away on it.</summary>
        public int Steps(int near, int road, int afar) => mesh.CloseUp ? near : mesh.FromAfar ? afar : road;

        /// <summary>An egg that looks round from where it is seen.</summary>
        public MeshBuilder Egg(Vector3 middle, Vector3 radii, Finish finish, int near = 3) =>
            mesh.Ball(middle, radii, finish, mesh.Steps(near, radii.X > .3f ? 1 : 0, 0));

        /// <summary>A bar that runs softly through its bends.</summary>
        public MeshBuilder Pipe(ReadOnlySpan<Vector3> bends, float radius, Finish finish, float? endRadius = null, int sides = 12)
        {
            var steps = mesh.Steps(7, 2, 1);
            List<Vector3> line = [bends[0]];
            for (var i = 1; i < bends.Length; i++)
            {
                Vector3 from = bends[i - 1], to = bends[i], leaving = (to - bends[Math.Max(0, i - 2)]) / 2, arriving = (bends[Math.Min(bends.Length - 1, i + 1)] - from) / 2;
                for (var step = 1; step <= steps; step++)
                {
                    float t = step / (float)steps, t2 = t * t, t3 = t2 * t;
                    line.Add((2 * t3 - 3 * t2 + 1) * from + (t3 - 2 * t2 + t) * leaving + (3 * t2 - 2 * t3) * to + (t3 - t2) * arriving);
                }
            }
            return mesh.Tube([.. line], radius, finish, endRadius, mesh.Steps(sides, 4, 3));
        }
    }
}
