using System.Numerics;

namespace Game;

/// <summary>What awaits the player on a level, if it isn't his first business.</summary>
public interface IFirstSight
{
    /// <summary>None: nothing does.</summary>
    Vector3? Place { get; }
}
