using Engine;

namespace Game;

/// <summary>All paths that cars drive, as a net: which follows on which, and who is where.</summary>
public sealed class CarsPathService
{
    readonly Dictionary<BezierPath, GraphNode> _nodes = [];
    readonly List<GraphNode> _order = [];

    /// <summary>Every path after those that follow on it, so that whoever drives ahead moves first.</summary>
    public IReadOnlyList<GraphNode> Order => _order;

    /// <summary>Adds the ways through a business.</summary>
    public void Add(Site site)
    {
        foreach (var spot in site.Spots)
            Connect([.. site.Queue, .. spot.ToStation, .. spot.FromStation]);
    }

    /// <summary>Adds a way from its first leg to its last.</summary>
    public void Connect(IReadOnlyList<TravelPathParameter> legs)
    {
        for (var i = 0; i < legs.Count - 1; i++)
            GetOrCreateNode(legs[i]).AddNextNode(GetOrCreateNode(legs[i + 1]));
        Sort();
    }

    public GraphNode GetOrCreateNode(TravelPathParameter leg)
    {
        if (leg.Node is not null)
            return leg.Node;
        if (_nodes.TryGetValue(leg.Path, out var node))
            return leg.Node = node;
        _nodes[leg.Path] = leg.Node = node = new(leg.Path);
        _order.Add(node);
        return node;
    }

    public IReadOnlyList<TrafficCar> GetCarsOnPath(TravelPathParameter leg) => GetOrCreateNode(leg).Cars;

    public void AddCarTo(TravelPathParameter leg, TrafficCar car)
    {
        var cars = GetOrCreateNode(leg).Cars;
        if (!cars.Contains(car))
            cars.Add(car);
    }

    public void RemoveCarFrom(TravelPathParameter leg, TrafficCar car) => GetOrCreateNode(leg).Cars.Remove(car);

    void Sort()
    {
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
            _order.Add(node);
        }
    }
}
