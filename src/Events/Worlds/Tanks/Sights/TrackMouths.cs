using System.Numerics;

namespace Events;

/// <summary>Sand between the road and the tracks that lead into it, which end a little short of it.</summary>
static class TrackMouths
{
    const float Half = 1.9f, Sweep = 1.6f, End = 7.3f;

    static readonly Finish Sand = 0xB58E66;

    public static Prop Of(LevelMap map) => new("track mouths", mesh =>
    {
        foreach (var site in map.Sites.Where(site => site.Plot.Activity != ActivityKind.None))
        {
            var (z, track) = (site.Center.Z + site.Exit, site.At(End - 1, 0).X - map.Road.X(0));
            var road = map.Road.At((int)site.Plot.Side * (RoadCourse.HalfWidth + .05f), z).X - map.Road.X(0);
            var (west, east) = track < road ? ((track, Half), (road, Half + Sweep)) : ((road, Half + Sweep), (track, Half));
            mesh.Quad(Corner(west, 1), Corner(east, 1), Corner(east, -1), Corner(west, -1), Sand);

            Vector3 Corner((float X, float Half) at, int south) => new(at.X, .04f, z + at.Half * south);
        }
    });
}
