namespace Events;

/// <summary>All roads out of the crossing.</summary>
/// <param name="Played">The one that the board builds now.</param>
public sealed record BoardRoads(IReadOnlyList<BoardRoad> All, int Played)
{
    /// <summary>Pieces that stand, wherever that is. Chests count them.</summary>
    public int Done => All.Sum(road => road.Done);

    /// <summary>The shortest way to one more.</summary>
    public int Nearest => All.SelectMany(road => road.Missing.Take(1)).DefaultIfEmpty().Min();

    /// <summary>Miles until so many stand, for whoever drives on as he does: first on his road, then on the others.</summary>
    public int MilesTo(int pieces) => All.Index().OrderBy(road => road.Index != Played).SelectMany(road => road.Item.Missing).Take(Math.Max(0, pieces - Done)).Sum();

    public bool Equals(BoardRoads? other) => other is not null && Played == other.Played && All.SequenceEqual(other.All);
    public override int GetHashCode() => HashCode.Combine(Played, Done);

    public BoardRoads With(int road, BoardRoad changed) => this with { All = [.. All.Select((other, place) => place == road ? changed : other)] };
}
