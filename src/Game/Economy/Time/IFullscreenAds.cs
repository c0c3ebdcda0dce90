using R3;

namespace Game;

/// <summary>Tells when an ad fills the screen, so that the game's time stands still behind it.</summary>
public interface IFullscreenAds
{
    ReadOnlyReactiveProperty<bool> AdsShowing { get; }
}
