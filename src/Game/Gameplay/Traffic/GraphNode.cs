using System.Runtime.InteropServices;

namespace Game;

/// <summary>A path of the level, the paths that follow on it, and the cars that are on it now.</summary>
public sealed class GraphNode(BezierPath current)
{
    readonly List<GraphNode> _next = [];

    public BezierPath Current => current;
    public float Length { get; } = current.Length;
    public ReadOnlySpan<GraphNode> NextNodes => CollectionsMarshal.AsSpan(_next);

    /// <summary>How far along this path the tail of a car has to be before cars on other ways from the same fork can pass behind it.</summary>
    public float Clearance { get; internal set; }

    /// <summary>The other ways from the same fork.</summary>
    public GraphNode[] Siblings { get; internal set; } = [];

    /// <summary>Cars leap from its end to the next path, which starts far ahead.</summary>
    public bool EndsInLeap { get; internal set; }

    /// <summary>In the order in which they came.</summary>
    public List<TrafficCar> Cars { get; } = [];

    public void AddNextNode(GraphNode node)
    {
        if (!_next.Contains(node))
            _next.Add(node);
    }
}
