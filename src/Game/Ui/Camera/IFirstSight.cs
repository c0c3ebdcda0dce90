using System.Numerics;

namespace Game;

/// <summary>A place that the player sees first when he comes to a level, instead of his first business.</summary>
public interface IFirstSight
{
    /// <summary>Null when there is nothing to see.</summary>
    Vector3? Place { get; }
}
