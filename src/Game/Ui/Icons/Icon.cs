using System.Reflection;
using System.Runtime.CompilerServices;
using Engine;
using SkiaSharp;

namespace Game;

/// <summary>The game's icons, each drawn on a grid of 100 in a file of its own. Those of plug-ins stand in classes of theirs, such as <c>VaultIcons</c>.</summary>
public static partial class Icon
{
    static readonly Lazy<Sprite[]> Everything = new(() =>
    [
        .. GameModules.Types.Where(type => type == typeof(Icon) || type.Name.EndsWith("Icons"))
            .SelectMany(icons => icons.GetProperties(BindingFlags.Public | BindingFlags.Static))
            .Where(property => property.PropertyType == typeof(Sprite))
            .Select(property => (Sprite)property.GetValue(null)!),
    ]);

    public static IReadOnlyList<Sprite> All => Everything.Value;

    internal static Sprite Draw(Action<SKCanvas> draw, [CallerMemberName] string name = "") =>
        new(name, new Drawing(100, 100, draw) { Bleed = new(12) });

    /// <summary>Draws a finished icon into another.</summary>
    internal static void Draw(this SKCanvas canvas, Sprite icon) => icon.Drawing!.Draw(canvas, icon.Size);
}
