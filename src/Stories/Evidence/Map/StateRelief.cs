using System.Numerics;

namespace Stories;

/// <summary>What a state looks like as a model. Places are given on a map of 100 by 100, with the north at 0.</summary>
/// <param name="Border">Clockwise from the northwest. Where it ends, the coast runs back to its beginning.</param>
/// <param name="Coast">How many of the border's last points lie on the sea.</param>
sealed record StateRelief(string Name, Vector2[] Border, int Coast, Vector2 Entry, Vector2 Exit, IReadOnlyList<Clue> Clues, Land Land, Finish Ground)
{
    const float Wide = 14.6f, Deep = 17.2f;

    public (float X, float Y, float Size)[] Peaks { get; init; } = [];

    /// <summary>Each with half its width.</summary>
    public (float X, float Y, float Wide)[] Lakes { get; init; } = [];

    /// <summary>Builds a plant where the story hasn't been yet, and <see cref="Tame"/> what stands in its place afterwards.</summary>
    public required Action<MeshBuilder, Vector3, int> Wild { get; init; }
    public required Action<MeshBuilder, Vector3, int> Tame { get; init; }

    /// <summary>The texts on the sea and on the model's plate.</summary>
    public required string Sea { get; init; }
    public required string Plate { get; init; }

    /// <summary>Turns a place on the map into one on the model.</summary>
    public static Vector3 OnModel(Vector2 place) => new((place.X - 50) / 90 * Wide, 0, (place.Y - 48.5f) / 68 * Deep);

    /// <summary>A point of the highway, which runs through all clues in their order.</summary>
    /// <param name="t">The number of a clue, or something between two.</param>
    public Vector3 Road(float t, float aside = 0, float y = 0)
    {
        var way = Vector3.Normalize(OnModel(Along(t + .02f)) - OnModel(Along(t - .02f)));
        return OnModel(Along(t)) + new Vector3(-way.Z, 0, way.X) * aside + new Vector3(0, y, 0);
    }

    /// <summary>The number of the clue to which a place is nearest.</summary>
    public int NearestTo(Vector2 place) => Clues.Index().MinBy(clue => Vector2.Distance(clue.Item.Place, place)).Index;

    public bool IsInside(Vector2 point, float margin)
    {
        var inside = false;
        for (int i = 0, j = Border.Length - 1; i < Border.Length; j = i++)
        {
            var (a, b) = (Border[i], Border[j]);
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
                inside = !inside;
            var along = Math.Clamp(Vector2.Dot(point - a, b - a) / Vector2.DistanceSquared(a, b), 0, 1);
            if (Vector2.Distance(point, a + (b - a) * along) < margin)
                return false;
        }
        return inside;
    }

    Vector2 Along(float t)
    {
        var last = Clues.Count - 1;
        if (t < 0)
            return Vector2.Lerp(Clues[0].Place, Entry, -t);
        if (t > last)
            return Vector2.Lerp(Clues[last].Place, Exit, t - last);
        var (i, f) = (Math.Min((int)t, last - 1), t - Math.Min((int)t, last - 1));
        Vector2 a = i > 0 ? Clues[i - 1].Place : Entry, b = Clues[i].Place, c = Clues[i + 1].Place, d = i + 2 <= last ? Clues[i + 2].Place : Exit;
        return .5f * (2 * b + (c - a) * f + (2 * a - 5 * b + 4 * c - d) * f * f + (3 * b - a - 3 * c + d) * f * f * f);
    }
}
