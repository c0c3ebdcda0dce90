using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Art;

/// <summary>The game's icons, each drawn on a grid of 100 in a file of its own. Those of plug-ins stand in classes of theirs, such as <c>VaultIcons</c>.</summary>
public static partial class Icon
{
    internal static Sprite Draw(Action<SKCanvas> draw, [CallerMemberName] string name = "") =>
        new(name, new Drawing(100, 100, draw) { Bleed = new(12) });

    /// <summary>Draws a finished icon into another.</summary>
    internal static void Draw(this SKCanvas canvas, Sprite icon) => icon.Drawing!.Draw(canvas, icon.Size);
}
