using Engine;

namespace Game;

/// <summary>How an event dresses its loading screen.</summary>
/// <param name="Ground">From the top of the screen to its bottom.</param>
/// <param name="Border">Of the ribbon with the name, and of the bar.</param>
/// <param name="NameKey">The text that names the event.</param>
/// <param name="Content">Makes the picture in the middle.</param>
/// <param name="Pattern">Drifts over the ground.</param>
public sealed record LevelEventLoadingFaderConfig(Tones Ground, Tones Border, string NameKey, Func<Kit, Node> Content, Sprite Pattern);
