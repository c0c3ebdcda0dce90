using Engine;

namespace Robot;

/// <summary>A way of looking after managers.</summary>
public interface ICrew
{
    /// <summary>Does what there is to do about them just now.</summary>
    void Tend(Scope level);
}
