using R3;
using SkiaSharp;

namespace Engine;

/// <summary>What the player trades between beauty and a cool machine.</summary>
public sealed class Display
{
    /// <summary>Frames in a second, or a few more where those go evenly into what the screen shows.</summary>
    public int FrameRate
    {
        get;
        set => field = value > 0 ? value : throw new ArgumentOutOfRangeException(nameof(value), "There must be frames.");
    } = 60;

    public QualityLevel Quality { get; private set; } = QualityLevel.Normal;

    /// <summary>False for a game that nobody looks at: what is only for the eye may be missing.</summary>
    public bool IsWatched { get; set; } = true;

    /// <summary>Whether the game fills the screen, or is about to. Follows the player's wish, told to the game or to the system.</summary>
    public ReactiveProperty<bool> IsFullScreen { get; } = new();

    internal Func<SKBitmap>? Camera { get; set; }

    /// <summary>What the player sees, at the end of a frame. None without a window.</summary>
    public Texture? Capture() => Camera?.Invoke() is { } pixels ? new("capture", pixels.Width, pixels.Height) { Pixels = pixels } : null;

    /// <summary>Selects a level by its name. Without one of that name everything stays, and the answer is false.</summary>
    public bool SetQuality(string name)
    {
        if (QualityLevel.All.FirstOrDefault(level => level.Name == name) is not { } found)
            return false;
        Quality = found;
        return true;
    }
}

/// <param name="Detail">Pixels drawn for each one shown, along both axes, as far as the machine keeps up with them.</param>
/// <param name="HasGroundShadows">Whether what moves has a shadow. Where the processor draws, they take an eighth of each frame.</param>
public sealed record QualityLevel(string Name, int Detail, bool HasGroundShadows)
{
    public static readonly QualityLevel Low = new("Low", 1, false), Normal = new("Normal", 2, true);
    public static readonly IReadOnlyList<QualityLevel> All = [Low, Normal];
}
