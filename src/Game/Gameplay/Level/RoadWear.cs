using System.Numerics;

namespace Game;

/// <summary>What years have done to a road: mended patches, cracks sealed with tar, and land that creeps over its edges.</summary>
static class RoadWear
{
    /// <summary>Heights of marks that lie between wheel tracks and lines, and of those that lie over both.</summary>
    const float OnTracks = .058f, OnLines = .07f;

    public static void Add(MeshBuilder mesh, LevelMap map, float from, float to)
    {
        var random = new Random(map.Plan.Wilds.Seed);
        var (road, look) = (map.Road, map.Plan.Land.Road);
        for (var z = from + 6; z < to - 6; z += float.Lerp(9, 19, random.NextSingle()))
        {
            var lane = RoadCourse.Lane * (random.Next(2) * 2 - 1);
            // Bridges have boards, which aren't mended with tar.
            if (map.Plan.Gorge?.Inside(road.X(z), z) > -5)
                continue;
            if (random.Next(3) == 0)
                Patch(lane, z);
            else
                Crack(lane, z);
        }
        foreach (var side in new[] { -1, 1 })
            for (var z = from; z < to; z += float.Lerp(2.5f, 8, random.NextSingle()))
            {
                if (!IsBesideDriveway(side, z + 2))
                    Drift(side, z, RoadCourse.HalfWidth + .1f, -float.Lerp(.2f, .75f, random.NextSingle()), OnLines);
                Drift(side, z + 2, RoadCourse.HalfWidth + .6f, float.Lerp(.25f, .9f, random.NextSingle()), .02f);
            }

        bool IsBesideDriveway(int side, float z) => map.Sites.Any(site => (int)site.Plot.Side == side
            && (MathF.Abs(site.Center.Z + site.Parking.North - z) < 5.5f || MathF.Abs(site.Center.Z + site.Parking.South - z) < 5.5f));

        void Patch(float lane, float z)
        {
            float half = float.Lerp(.55f, 1.2f, random.NextSingle()), length = float.Lerp(1.6f, 4.5f, random.NextSingle());
            mesh.Lay(road, lane - half - .07f, lane + half + .07f, z - .07f, z + length + .07f, OnTracks, look.Surface.Shade(.89f));
            mesh.Lay(road, lane - half, lane + half, z, z + length, OnTracks + .002f, look.Surface.Shade(.97f));
        }

        // Across the lane or along it, never straight.
        void Crack(float lane, float z)
        {
            var (east, heading) = (lane - 1.4f, random.NextSingle() * 1.2f - .6f);
            for (var i = 0; i < 7; i++)
            {
                heading = Math.Clamp(heading + random.NextSingle() * 1.6f - .8f, -1.1f, 1.1f);
                var (nextEast, nextZ) = (east + .42f * MathF.Cos(heading), z + .42f * MathF.Sin(heading));
                Vector3 a = road.At(east, z, OnTracks + .003f), b = road.At(nextEast, nextZ, OnTracks + .003f), half = new(0, 0, .08f);
                mesh.Quad(a + half, b + half, b - half, a - half, look.Surface.Shade(.84f));
                (east, z) = (nextEast, nextZ);
            }
        }

        // A tongue of sand or earth, widest in its middle.
        void Drift(int side, float z, float edge, float reach, float y)
        {
            const int steps = 8;
            if (map.BeyondLand(road.At(side * edge, z).X, z) > -3)
                return;
            var length = float.Lerp(2, 5.5f, random.NextSingle());
            for (var i = 0; i < steps; i++)
            {
                float north = z + length * i / steps, south = z + length * (i + 1) / steps;
                float upper = edge + reach * Swell(i), lower = edge + reach * Swell(i + 1);
                var (west, east) = side * reach > 0 ? (0, 1) : (1, 0);
                Vector3[] ends = [road.At(side * edge, south, y), road.At(side * lower, south, y)], starts = [road.At(side * edge, north, y), road.At(side * upper, north, y)];
                mesh.Quad(ends[west], ends[east], starts[east], starts[west], map.Plan.Land.Shoulder);
            }

            static float Swell(int step) => .5f - .5f * MathF.Cos(step * MathF.Tau / steps);
        }
    }
}
