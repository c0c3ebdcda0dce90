using R3;

namespace Game;

/// <summary>Tells when an ad fills the screen, because the game's time stands still then.</summary>
public interface IFullscreenAds
{
    ReadOnlyReactiveProperty<bool> AdsShowing { get; }
}
