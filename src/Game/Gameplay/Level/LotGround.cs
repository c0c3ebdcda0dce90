using System.Collections.Concurrent;
using System.Numerics;

namespace Game;

/// <summary>Where people can go on a lot: around the house and all that stands there, as its model shows.</summary>
public sealed class LotGround
{
    const float Cell = .5f;

    /// <summary>Only what lies between these heights is in the way of people.</summary>
    const float Step = .36f, Head = 2.1f;

    /// <summary>How close to the house people rest, to stay out of the way of cars, and how far apart from each other.</summary>
    const float Curb = -2.2f, Apart = .9f;

    /// <summary>Metres from the middle of the lot towards the road: cars that turn swing out on both sides of this line.</summary>
    const float Quiet = -.85f;

    /// <summary>From here towards the road, a car that waits for a free place stands in the way.</summary>
    const float BesideWaiting = 2.6f;

    const float BehindHouse = -5;

    /// <summary>Resting places between the cars, measured towards the road.</summary>
    static readonly Vector2[] BetweenCars =
        [new(Parking.Line(0), Parking.Middle - .3f), new(Parking.Line(-1), Parking.Middle), new(Parking.Line(1), Parking.Middle), new(Parking.Line(0), Parking.Middle + .5f)];

    static readonly ConcurrentDictionary<(BuildingModel, RoadSide), LotGround> Known = [];

    static readonly int Columns = (int)MathF.Ceiling(Lot.Width / Cell), Rows = (int)MathF.Ceiling((Lot.Back + Lot.Front) / Cell);

    readonly bool[,] _taken = new bool[Columns, Rows];

    readonly int _toRoad;

    LotGround(Mesh mesh, RoadSide side)
    {
        _toRoad = -(int)side;
        for (var i = 0; i < mesh.Indices.Length; i += 3)
            Mark(mesh.Positions[mesh.Indices[i]], mesh.Positions[mesh.Indices[i + 1]], mesh.Positions[mesh.Indices[i + 2]]);
        FillRooms();
        Obstacles = [.. FindObstacles()];
        RestingPlaces = [.. FindRestingPlaces()];
    }

    /// <summary>Rectangles around the middle of the lot: x to the east, y to the south.</summary>
    public IReadOnlyList<(Vector2 Min, Vector2 Max)> Obstacles { get; }

    /// <summary>Places where workers can wait for the next car, the best first.</summary>
    public IReadOnlyList<Vector2> RestingPlaces { get; }

    public static LotGround Of(Site site) => Known.GetOrAdd((site.Model, site.Plot.Side), _ => new(site.Model.Mesh(site.Plot.Side), site.Plot.Side));

    void Mark(Vector3 a, Vector3 b, Vector3 c)
    {
        if (Math.Max(a.Y, Math.Max(b.Y, c.Y)) < Step || Math.Min(a.Y, Math.Min(b.Y, c.Y)) > Head)
            return;
        var steps = Math.Max(1, (int)(Math.Max(Vector3.Distance(a, b), Vector3.Distance(a, c)) / Cell * 2.5f));
        for (var u = 0; u <= steps; u++)
            for (var v = 0; v <= steps - u; v++)
            {
                var point = a + (b - a) * u / steps + (c - a) * v / steps;
                if (point.Y is >= Step and <= Head && Find(point.X, point.Z) is var (column, row) && IsInside(column, row))
                    _taken[column, row] = true;
            }
    }

    /// <summary>Whatever can't be reached from the edge of the lot is inside the house.</summary>
    void FillRooms()
    {
        var outside = new bool[Columns, Rows];
        var open = new Stack<(int Column, int Row)>();
        for (var column = 0; column < Columns; column++)
            open.Push((column, Rows - 1));
        while (open.TryPop(out var cell))
        {
            var (column, row) = cell;
            if (!IsInside(column, row) || outside[column, row] || _taken[column, row])
                continue;
            outside[column, row] = true;
            foreach (var (x, y) in new[] { (1, 0), (-1, 0), (0, 1), (0, -1) })
                open.Push((column + x, row + y));
        }
        for (var column = 0; column < Columns; column++)
            for (var row = 0; row < Rows; row++)
                _taken[column, row] = !outside[column, row];
    }

    /// <summary>Covers all cells that are taken with few rectangles.</summary>
    IEnumerable<(Vector2, Vector2)> FindObstacles()
    {
        var left = (bool[,])_taken.Clone();
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
            {
                if (!left[column, row])
                    continue;
                var (right, bottom) = (column, row);
                while (right + 1 < Columns && left[right + 1, row])
                    right++;
                while (bottom + 1 < Rows && Enumerable.Range(column, right - column + 1).All(x => left[x, bottom + 1]))
                    bottom++;
                for (var x = column; x <= right; x++)
                    for (var y = row; y <= bottom; y++)
                        left[x, y] = false;
                yield return (Corner(column, row), Corner(right + 1, bottom + 1));
            }
    }

    /// <summary>The best places are before the house, then those between the cars, and last those that can only be reached across a driveway.</summary>
    IEnumerable<Vector2> FindRestingPlaces()
    {
        var found = new List<Vector2>();
        var free = from column in Enumerable.Range(0, Columns)
            from row in Enumerable.Range(0, Rows)
            let place = Corner(column, row) + new Vector2(Cell / 2)
            where !_taken[column, row] && place.Y < Curb
            orderby Vector2.DistanceSquared(place, new(Quiet * _toRoad, Curb))
            select place;
        var near = free.Where(place => place.Y > BehindHouse && place.X * _toRoad < BesideWaiting);
        foreach (var place in near.Concat(BetweenCars.Select(place => place with { X = place.X * _toRoad })).Concat(free))
            if (found.TrueForAll(other => Vector2.Distance(other, place) > Apart))
            {
                found.Add(place);
                yield return place;
            }
    }

    static Vector2 Corner(int column, int row) => new(column * Cell - Lot.Width / 2, row * Cell - Lot.Back);
    static (int, int) Find(float x, float z) => ((int)MathF.Floor((x + Lot.Width / 2) / Cell), (int)MathF.Floor((z + Lot.Back) / Cell));
    static bool IsInside(int column, int row) => column >= 0 && column < Columns && row >= 0 && row < Rows;
}
