using Engine;

namespace Robot;

/// <summary>A way of looking after managers.</summary>
public interface ICrew
{
    /// <summary>Does all that there is to do about managers just now.</summary>
    void Tend(Scope level);
}
