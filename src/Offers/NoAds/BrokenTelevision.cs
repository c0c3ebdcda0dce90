using System.Numerics;

namespace Offers;

/// <summary>The drawing of the television, cut along straight lines. Places are counted from its middle, upwards.</summary>
static class BrokenTelevision
{
    const float Reach = 350;

    public static IReadOnlyList<(Vector2 From, Vector2 To)> Cuts { get; } = [(new(-340, -220), new(340, 170)), (new(300, -260), new(-260, 240)), (new(-60, 340), new(40, -340))];

    public static IReadOnlyList<(Vector2 Middle, Sprite Picture)> Pieces { get; } = [.. Cut().Select(Piece)];

    static IEnumerable<Vector2[]> Cut()
    {
        IEnumerable<Vector2[]> pieces = [[new(-Reach, -Reach), new(Reach, -Reach), new(Reach, Reach), new(-Reach, Reach)]];
        foreach (var cut in Cuts)
            pieces = pieces.SelectMany(piece => new[] { Keep(piece, cut.From, cut.To), Keep(piece, cut.To, cut.From) }).Where(piece => piece.Length > 2).ToArray();
        return pieces;
    }

    /// <summary>What lies on the left of a line.</summary>
    static Vector2[] Keep(Vector2[] piece, Vector2 from, Vector2 to)
    {
        var kept = new List<Vector2>();
        foreach (var (i, corner) in piece.Index())
        {
            var next = piece[(i + 1) % piece.Length];
            var (here, there) = (Side(corner), Side(next));
            if (here >= 0)
                kept.Add(corner);
            if (here * there < 0)
                kept.Add(Vector2.Lerp(corner, next, here / (here - there)));
        }
        return [.. kept];

        float Side(Vector2 point) => (to.X - from.X) * (point.Y - from.Y) - (to.Y - from.Y) * (point.X - from.X);
    }

    /// <summary>Drawn with its own middle in the middle, about which it turns.</summary>
    static (Vector2, Sprite) Piece(Vector2[] corners, int number)
    {
        var middle = corners.Aggregate(Vector2.Zero, (sum, corner) => sum + corner) / corners.Length;
        return (middle, new($"television piece {number}", new(TelevisionArt.Width, TelevisionArt.Height, canvas =>
        {
            canvas.Translate(-middle.X, middle.Y);
            using var edge = Shape.Path($"M{string.Join('L', corners.Select(corner => FormattableString.Invariant($"{Reach + corner.X:F1} {Reach - corner.Y:F1}")))}Z");
            canvas.ClipPath(edge, antialias: true);
            TelevisionArt.Draw(canvas);
        }) { Bleed = new(200) }));
    }
}
