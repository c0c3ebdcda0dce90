using System.Numerics;

namespace Game;

/// <summary>All paths that cars drive, as a net: which follows on which, and who is where.</summary>
public sealed class CarsPathService
{
    /// <summary>A roomy car: from its middle to its ends and to its sides.</summary>
    public const float HalfLength = 2.7f, HalfWidth = 1.25f;

    /// <summary>Metres after a fork at which its ways are surely apart.</summary>
    const float Apart = 12;

    readonly Dictionary<BezierPath, GraphNode> _nodes = [];
    readonly List<GraphNode> _order = [];
    bool _isSorted;

    /// <summary>All paths, the last of the road first, so that cars ahead move before those behind them.</summary>
    public IReadOnlyList<GraphNode> Order
    {
        get
        {
            if (!_isSorted)
                Sort();
            return _order;
        }
    }

    /// <summary>Calls back for each car on the road, also for those that only drive by.</summary>
    public void ForEach(Action<TrafficCar> look)
    {
        for (var i = 0; i < Order.Count; i++)
            foreach (var car in Order[i].Cars)
                look(car);
    }

    /// <summary>Adds the ways through a business.</summary>
    public void Add(Site site)
    {
        foreach (var spot in site.Spots)
            if (site.Plot.Activity == ActivityKind.Jump)
            {
                Connect([.. site.Queue, .. spot.ToActivity, .. spot.ToStation, .. spot.FromStation]);
                GetOrCreateNode(spot.ToActivity[^1]).EndsInLeap = true;
            }
            else
                Connect([.. site.Queue, .. spot.ToStation, .. spot.ToActivity, .. spot.FromStation]);
    }

    /// <summary>Adds a way from its first leg to its last.</summary>
    public void Connect(IReadOnlyList<TravelPathParameter> legs)
    {
        for (var i = 0; i < legs.Count - 1; i++)
            GetOrCreateNode(legs[i]).AddNextNode(GetOrCreateNode(legs[i + 1]));
        _isSorted = false;
    }

    public GraphNode GetOrCreateNode(TravelPathParameter leg)
    {
        if (leg.Node is not null)
            return leg.Node;
        if (_nodes.TryGetValue(leg.Path, out var node))
            return leg.Node = node;
        _isSorted = false;
        return _nodes[leg.Path] = leg.Node = new(leg.Path);
    }

    public void AddCarTo(TravelPathParameter leg, TrafficCar car)
    {
        var cars = GetOrCreateNode(leg).Cars;
        if (!cars.Contains(car))
            cars.Add(car);
    }

    public void RemoveCarFrom(TravelPathParameter leg, TrafficCar car) => GetOrCreateNode(leg).Cars.Remove(car);

    void Sort()
    {
        _isSorted = true;
        _order.Clear();
        var seen = new HashSet<GraphNode>();
        foreach (var node in _nodes.Values)
            Visit(node);

        void Visit(GraphNode node)
        {
            if (!seen.Add(node))
                return;
            foreach (var next in node.NextNodes)
                Visit(next);
            foreach (var next in node.NextNodes)
                (next.Siblings, next.Clearance) = Fork(next, node);
            _order.Add(node);
        }
    }

    static (GraphNode[], float) Fork(GraphNode way, GraphNode from)
    {
        var others = from.NextNodes.ToArray().Where(other => other != way).ToArray();
        return (others, others.Select(other => Separation(way.Current, other.Current)).DefaultIfEmpty().Max());
    }

    /// <summary>The last place on a path where a tail would touch a car that drives another one from the same fork.</summary>
    static float Separation(BezierPath path, BezierPath other)
    {
        const float step = .25f;
        for (var distance = Math.Min(path.Length, Apart); distance > 0; distance -= step)
        {
            var (tail, across) = (path.PointAt(distance), Vector3.Cross(path.DirectionAt(distance), Vector3.UnitY) * (HalfWidth - .1f));
            for (var along = 0f; along < Math.Min(other.Length, Apart); along += step)
            {
                var (middle, direction) = (other.PointAt(along), other.DirectionAt(along));
                if (Covers(tail) || Covers(tail + across) || Covers(tail - across))
                    return distance;

                bool Covers(Vector3 point)
                {
                    var offset = point - middle;
                    return Math.Abs(Vector3.Dot(offset, direction)) < HalfLength
                        && Math.Abs(Vector3.Dot(offset, Vector3.Cross(direction, Vector3.UnitY))) < HalfWidth;
                }
            }
        }
        return 0;
    }
}
