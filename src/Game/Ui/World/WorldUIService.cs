namespace Game;

/// <summary>Lets scenes hide the signs, bars and coins of the level while the camera tells a story.</summary>
public sealed class WorldUIService(MCamera camera)
{
    /// <summary>The layer of everything that can be hidden.</summary>
    public const int Layer = 1;

    /// <summary>Whether effects of income are worth making.</summary>
    public bool CanShowFX { get; private set; } = true;

    public void DisableAllUI() => Show(false);
    public void EnableAllUI() => Show(true);

    void Show(bool isShown)
    {
        CanShowFX = isShown;
        var all = ~0u;
        camera.WorldCamera.Layers = isShown ? all : all & ~(1u << Layer);
    }
}
