namespace Game;

/// <summary>A window with pictures that take a moment to draw. Shown once behind the loading screen, it opens smoothly later.</summary>
public interface IPrewarmWindow
{
    /// <summary>Shows everything once.</summary>
    void PrewarmShaders();
}
