namespace Game;

/// <summary>Models of a window that take too long to build when it opens. <see cref="PlacesAhead"/> builds them before.</summary>
public interface IPlaceAhead
{
    /// <summary>Whether the player can open the window. Asked once, when the level has started.</summary>
    bool IsOpen { get; }

    /// <summary>Runs beside the frames, on another thread.</summary>
    IEnumerable<Mesh> Build();
}
