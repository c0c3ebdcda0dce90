using System.Reflection;
using Engine;
using Game;
using SkiaSharp;

namespace Gallery;

/// <summary>All windows of the game on one picture.</summary>
sealed class Sheet(Showroom showroom, IEnumerable<Exhibit> exhibits)
{
    const int Columns = 8, Width = 360, Height = 640, Gap = 12, Line = 30;

    readonly WindowExhibit[] _windows = [.. exhibits.OfType<WindowExhibit>()];

    readonly List<string> _faults = [];

    /// <summary>Texts without room, and windows that nobody has put into the gallery.</summary>
    public IEnumerable<string> Faults => GameModules.Assemblies.SelectMany(assembly => assembly.GetTypes())
        .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(Game.Window)))
        .Except(_windows.Select(window => window.Window))
        .Select(type => $"The gallery doesn't show {type.Name}.")
        .Concat(_faults);

    public void Save(string file)
    {
        var rows = (_windows.Length + Columns - 1) / Columns;
        using var surface = SKSurface.Create(new SKImageInfo(
            Gap + Math.Min(Columns, _windows.Length) * (Width + Gap), Gap + rows * (Height + Line + Gap)));
        surface.Canvas.Clear(new(0xFF1B2545));
        using var font = new SKFont(SKTypeface.Default, 17);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        for (var i = 0; i < _windows.Length; i++)
        {
            var window = _windows[i];
            // A level for each: none finds what another has left behind.
            using var game = showroom.Enter(window);
            using var renderer = showroom.Render(game.Runtime);
            window.Open(game.Level!);
            var (x, y) = (Gap + i % Columns * (Width + Gap), Gap + i / Columns * (Height + Line + Gap));
            using var picture = showroom.Picture(game.Runtime);
            _faults.AddRange(window.Faults(game.Level!));
            using var image = SKImage.FromBitmap(picture);
            surface.Canvas.DrawImage(image, SKRect.Create(x, y, Width, Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            surface.Canvas.DrawText(window.Name, x, y + Height + Line - 8, SKTextAlign.Left, font, ink);
        }
        using var snapshot = surface.Snapshot();
        using var sheet = SKBitmap.FromImage(snapshot);
        sheet.SaveAs(file);
        Console.WriteLine(file);
    }
}
