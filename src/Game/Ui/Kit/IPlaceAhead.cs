using Engine;

namespace Game;

/// <summary>What a window shows, and what takes too long to build when it opens: <see cref="PlacesAhead"/> does it before.</summary>
public interface IPlaceAhead
{
    /// <summary>The player can come there. Asked once, when the level is awake.</summary>
    bool IsOpen { get; }

    /// <summary>Runs beside the frames, on another thread.</summary>
    IEnumerable<Mesh> Build();
}
