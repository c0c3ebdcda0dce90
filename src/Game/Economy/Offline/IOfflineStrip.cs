using Engine;

namespace Game;

/// <summary>Something for sale that stands in one line above what the level has earned without its owner.</summary>
public interface IOfflineStrip
{
    const float Width = 1100, Height = 176;

    bool IsAvailable { get; }

    Node Build(Kit kit);
}
