using System.Numerics;
using static System.MathF;

namespace Art;

// What the body is covered with.
partial class Shell
{
    static readonly int[] Sides = [1, -1];

    /// <summary>The whole body, from the sill up.</summary>
    public void Skin(MeshBuilder mesh, params ReadOnlySpan<Zone> zones)
    {
        var stations = GetStations(mesh);
        using (mesh.Soft(42))
            for (var i = 1; i < stations.Count; i++)
            {
                float a = stations[i - 1], b = stations[i], fromA = 0, fromB = 0;
                foreach (var zone in zones)
                {
                    float toA = zone.To(a), toB = zone.To(b);
                    var rows = GetRows(mesh, zone);
                    if (zone.Look((a + b) / 2) is { } finish)
                        for (var row = 0; row < rows; row++)
                        {
                            float low = row / (float)rows, high = (row + 1f) / rows;
                            foreach (var side in Sides)
                                Face(mesh, finish, side, At(a, float.Lerp(fromA, toA, low), side), At(a, float.Lerp(fromA, toA, high), side),
                                    At(b, float.Lerp(fromB, toB, high), side), At(b, float.Lerp(fromB, toB, low), side));
                        }
                    (fromA, fromB) = (toA, toB);
                }
            }
        End(mesh, stations[0], zones, isNose: false);
        End(mesh, stations[^1], zones, isNose: true);
    }

    /// <summary>A bar along a line on the skin: trims, gutters, the lips of the arches.</summary>
    public void Trim(MeshBuilder mesh, Finish finish, float radius, Func<float, (float Ahead, float Up)> line, int steps = 24, float lift = 0)
    {
        // On the road a bar is a ribbon.
        steps = mesh.Steps(steps, Math.Max(1, steps / 6), Math.Max(1, steps / 10));
        foreach (var side in Sides)
        {
            var points = new Vector3[steps + 1];
            for (var i = 0; i <= steps; i++)
            {
                var (ahead, up) = line(i / (float)steps);
                points[i] = At(ahead, up, side, lift);
            }
            mesh.Tube(points, radius * (mesh.CloseUp ? 1 : 1.4f), finish, sides: mesh.Steps(6, 3, 3));
        }
    }

    /// <summary>Another colour on the skin, between two lines.</summary>
    public void Patch(MeshBuilder mesh, Finish finish, float from, float to, Func<float, float> low, Func<float, float> high,
        int steps = 20, int rows = 3, float lift = .006f)
    {
        (steps, rows, lift) = (mesh.Steps(steps, Math.Max(2, steps / 5), 2), mesh.Steps(rows, 1, 1), lift * mesh.Steps(1, 4, 5));
        using (mesh.Soft(42))
            for (var i = 0; i < steps; i++)
            {
                float a = float.Lerp(from, to, i / (float)steps), b = float.Lerp(from, to, (i + 1f) / steps);
                float lowA = low(a), highA = high(a), lowB = low(b), highB = high(b);
                if (highA - lowA < .001f && highB - lowB < .001f)
                    continue;
                for (var row = 0; row < rows; row++)
                {
                    float start = row / (float)rows, end = (row + 1f) / rows;
                    foreach (var side in Sides)
                        Face(mesh, finish, side, At(a, float.Lerp(lowA, highA, start), side, lift), At(a, float.Lerp(lowA, highA, end), side, lift),
                            At(b, float.Lerp(lowB, highB, end), side, lift), At(b, float.Lerp(lowB, highB, start), side, lift));
                }
            }
    }

    static void Face(MeshBuilder mesh, Finish finish, int side, Vector3 lowRear, Vector3 highRear, Vector3 highFront, Vector3 lowFront)
    {
        if (side > 0)
            mesh.Quad(highRear, lowRear, lowFront, highFront, finish);
        else
            mesh.Quad(lowRear, highRear, highFront, lowFront, finish);
    }

    static int GetRows(MeshBuilder mesh, Zone zone) => mesh.Steps(zone.Steps, Math.Max(1, (zone.Steps + 2) / 4), Math.Max(1, zone.Steps / 4));

    /// <summary>Where the skin is cut into rows of faces: densely where it bends.</summary>
    List<float> GetStations(MeshBuilder mesh)
    {
        var (round, arch, apart) = (mesh.Steps(6, 2, 1), mesh.Steps(18, 5, 4), mesh.CloseUp ? .16f : mesh.FromAfar ? .9f : .6f);
        List<float> stations = [.. Cuts];
        for (var i = 0; i <= round; i++)
        {
            var inwards = Round * (1 - Cos(i / (float)round * PI / 2));
            stations.Add(Rear + inwards);
            stations.Add(Nose - inwards);
        }
        for (var ahead = Rear + Round; ahead < Nose - Round; ahead += apart)
            if (!Arches.Any(other => Abs(ahead - other.Ahead) < other.Radius + apart / 3) && !Cuts.Any(cut => Abs(cut - ahead) < apart / 3))
                stations.Add(ahead);
        foreach (var (ahead, _, radius) in Arches)
            for (var i = 0; i <= arch; i++)
                stations.Add(ahead - radius * Cos(i / (float)arch * PI));
        stations.Sort();
        return [.. stations.Where((ahead, i) => i == 0 || ahead - stations[i - 1] > .004f)];
    }

    void End(MeshBuilder mesh, float ahead, ReadOnlySpan<Zone> zones, bool isNose)
    {
        var middle = new Vector3(0, (At(ahead, 0).Y + At(ahead, Middle).Y) / 2, -ahead);
        var from = 0f;
        foreach (var zone in zones)
        {
            var (to, steps) = (zone.To(ahead), GetRows(mesh, zone) * mesh.Steps(2, 1, 1));
            if (zone.Look(ahead) is { } finish)
                for (var step = 0; step < steps; step++)
                    foreach (var side in Sides)
                        Fan(side, At(ahead, float.Lerp(from, to, step / (float)steps), side), At(ahead, float.Lerp(from, to, (step + 1f) / steps), side), finish);
            from = to;
        }
        Fan(1, At(ahead, 0, -1), At(ahead, 0), zones[0].Look(ahead) ?? Trimmings.Black);

        void Fan(int side, Vector3 low, Vector3 high, Finish finish)
        {
            if (side > 0 != isNose)
                mesh.Triangle(middle, low, high, finish);
            else
                mesh.Triangle(middle, high, low, finish);
        }
    }
}
