namespace Events;

/// <summary>Lays rectangular pieces into a grid, turned by a quarter where that helps, and differently each time.</summary>
public static class GridPacker
{
    static readonly Logger Log = new(nameof(GridPacker));

    /// <returns>A place for each piece in the given order; null for those that found none.</returns>
    public static IReadOnlyList<Placement?> Pack(Cell field, IReadOnlyList<Cell> pieces)
    {
        var search = new PackingSearch(field, pieces);
        if (search.TryPlaceAll())
            return search.Placements;
        search.PlaceFirstFit();
        foreach (var (piece, placement) in pieces.Zip(search.Placements))
            if (placement is null)
                Log.Error($"item {piece.X}x{piece.Y} does not fit the {field.X}x{field.Y} field");
        return search.Placements;
    }

    public static bool TryPack(Cell field, IReadOnlyList<Cell> pieces) => new PackingSearch(field, pieces).TryPlaceAll();

    /// <summary>The best field for the pieces: it holds all of them, and is small and near to the wanted shape.</summary>
    /// <param name="aspect">Width divided by height.</param>
    public static Cell GetMinFieldSize(IReadOnlyList<Cell> pieces, float aspect)
    {
        if (pieces.Count == 0)
            return default;
        aspect = MathF.Max(aspect, .01f);
        var leastShort = pieces.Max(piece => Math.Min(piece.X, piece.Y));
        var leastLong = pieces.Max(piece => Math.Max(piece.X, piece.Y));
        var area = pieces.Sum(piece => piece.Area);

        // Side by side, the pieces always fit.
        var row = pieces.Sum(piece => Math.Min(piece.X, piece.Y));
        var best = Orient(new(Math.Max(leastLong, row), Math.Min(leastLong, row)));
        for (var height = leastShort; height * height < Cost(best); height++)
            for (var width = Math.Max(leastLong, Math.Max(height, (area + height - 1) / height)); width * height < Cost(best); width++)
            {
                var field = Orient(new(width, height));
                if (Cost(field) < Cost(best) && TryPack(field, pieces))
                    best = field;
            }
        return best;

        Cell Orient(Cell field) => Distance(field.Turned) < Distance(field) ? field.Turned : field;
        float Cost(Cell field) => Distance(field) * field.Area;

        float Distance(Cell field)
        {
            var ratio = (float)field.X / field.Y / aspect;
            return MathF.Max(ratio, 1 / ratio);
        }
    }
}
