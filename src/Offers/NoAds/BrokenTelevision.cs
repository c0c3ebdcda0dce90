using System.Numerics;

namespace Offers;

/// <summary>The loud television, cut right through along straight lines.</summary>
static class BrokenTelevision
{
    /// <summary>Units of the canvas for a metre of the television.</summary>
    public const float Metre = 200;

    static readonly Vector3 Middle = new(0, 1.6f, 0);

    /// <summary>The cuts, from the middle of the screen upwards, in units of the canvas.</summary>
    public static IReadOnlyList<(Vector2 From, Vector2 To)> Cuts { get; } = [(new(-340, -220), new(340, 170)), (new(300, -260), new(-260, 240)), (new(-60, 340), new(40, -340))];

    /// <summary>What the cuts leave. Each piece is built around its own middle, about which it turns.</summary>
    public static IReadOnlyList<(Vector3 Middle, Mesh Mesh)> Pieces { get; } = [.. Cut().Select(piece => (piece.Bounds.Center - Middle, Centered(piece)))];

    static IEnumerable<Mesh> Cut()
    {
        IEnumerable<Mesh> pieces = [LoudTelevision.Set];
        foreach (var (from, to) in Cuts)
        {
            var way = Vector2.Normalize(to - from);
            var (across, place) = (new Vector3(-way.Y, way.X, 0), new Vector3(from / Metre, 0) + Middle);
            var plane = new Plane(across, -Vector3.Dot(across, place));
            pieces = pieces.SelectMany(piece => new[] { piece.Keep(plane), piece.Keep(new(-plane.Normal, -plane.D)) }).Where(piece => piece.Indices.Length > 0).ToArray();
        }
        return pieces;
    }

    static Mesh Centered(Mesh piece) => new(piece.Name, [.. piece.Positions.Select(corner => corner - piece.Bounds.Center)], piece.Normals, piece.Uv, piece.Colors, piece.Indices);
}
