namespace Art;

/// <summary>Flat bands that follow a road: asphalt, lines, shoulders.</summary>
static class Strip
{
    /// <summary>Covers the ground between two distances east of the road's middle.</summary>
    public static void Lay(this MeshBuilder mesh, RoadCourse road, float west, float east, float from, float to, float y, Finish finish)
    {
        var last = from;
        foreach (var z in road.Cut(from, to).Skip(1))
        {
            mesh.Quad(road.At(west, z, y), road.At(east, z, y), road.At(east, last, y), road.At(west, last, y), finish);
            last = z;
        }
    }
}
