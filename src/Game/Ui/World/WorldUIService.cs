using R3;

namespace Game;

/// <summary>Lets scenes hide the markers, bars and bubbles of the level while the camera tells a story.</summary>
public sealed class WorldUIService
{
    readonly ReactiveProperty<bool> _isShown = new(true);

    /// <summary>Followed by everything that stands over the level.</summary>
    public ReadOnlyReactiveProperty<bool> IsShown => _isShown;

    /// <summary>Whether effects of income are worth making.</summary>
    public bool CanShowFX => _isShown.Value;

    public void DisableAllUI() => _isShown.Value = false;
    public void EnableAllUI() => _isShown.Value = true;
}
