namespace Events;

/// <summary>All roads that begin at the crossing.</summary>
/// <param name="Played">The road that gets the player's miles now.</param>
public sealed record BoardRoads(IReadOnlyList<BoardRoad> All, int Played)
{
    /// <summary>The number of finished pieces on all roads. Chests open by it.</summary>
    public int Done => All.Sum(road => road.Done);

    /// <summary>The fewest miles to another finished piece.</summary>
    public int Nearest => All.SelectMany(road => road.Missing.Take(1)).DefaultIfEmpty().Min();

    /// <summary>How many miles it takes to have so many finished pieces, if the player first finishes his road, and then the others.</summary>
    public int MilesTo(int pieces) => All.Index().OrderBy(road => road.Index != Played).SelectMany(road => road.Item.Missing).Take(Math.Max(0, pieces - Done)).Sum();

    public bool Equals(BoardRoads? other) => other is not null && Played == other.Played && All.SequenceEqual(other.All);
    public override int GetHashCode() => HashCode.Combine(Played, Done);

    public BoardRoads With(int road, BoardRoad changed) => this with { All = [.. All.Select((other, place) => place == road ? changed : other)] };
}
