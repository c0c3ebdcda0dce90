using System.Diagnostics;
using SkiaSharp;

namespace Gallery;

/// <summary>All windows of the game on one picture. Each processor takes its share of them, in a process of its own.</summary>
sealed class Sheet(IEnumerable<Exhibit> exhibits)
{
    const int Columns = 8, Width = 360, Height = 640, Gap = 12, Line = 30;

    static readonly int Shares = Environment.ProcessorCount;

    readonly WindowExhibit[] _windows = [.. exhibits.OfType<WindowExhibit>()];

    /// <summary>Saves the picture, and answers whether all is well: all texts fit, and every window of the game is in the gallery.</summary>
    /// <param name="args">The arguments with which this program was started.</param>
    public bool Save(string file, string[] args)
    {
        var folder = Directory.CreateTempSubdirectory("sheet");
        try
        {
            Process[] painters = [.. Enumerable.Range(0, Shares).Select(share => Start([.. args, $"{share}", "--shot", folder.FullName]))];
            foreach (var painter in painters)
                painter.WaitForExit();
            Join(folder.FullName, file);
            foreach (var window in Forgotten())
                Console.Error.WriteLine($"The gallery doesn't show {window.Name}.");
            return painters.All(painter => painter.ExitCode == 0) && !Forgotten().Any();
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>Takes the pictures of one share, and answers whether there is nothing wrong with them.</summary>
    public bool SaveShare(Showroom showroom, int share, string folder)
    {
        var isWell = true;
        for (var i = share; i < _windows.Length; i += Shares)
        {
            var window = _windows[i];
            // Each window gets a level of its own, so that none finds what another has left behind.
            using var game = showroom.Enter(window);
            using var renderer = showroom.Render(game.Runtime);
            window.Open(game.Level!);
            using var picture = showroom.Picture(game.Runtime);
            foreach (var fault in window.Faults(game.Level!))
            {
                isWell = false;
                Console.Error.WriteLine(fault);
            }
            using var small = picture.Resize(new SKSizeI(Width, Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            small.SaveAs(PieceOf(folder, i));
        }
        return isWell;
    }

    static Process Start(string[] args)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(Sheet).Assembly.Location, .. args]);
        // These programs are too short to gain from being compiled a second time.
        start.Environment["DOTNET_TieredPGO"] = "0";
        return Process.Start(start)!;
    }

    static string PieceOf(string folder, int window) => Path.Combine(folder, $"{window}.png");

    IEnumerable<Type> Forgotten() => GameModules.Assemblies.SelectMany(assembly => assembly.GetTypes())
        .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(Game.Window)))
        .Except(_windows.Select(window => window.Window));

    void Join(string folder, string file)
    {
        var rows = (_windows.Length + Columns - 1) / Columns;
        using var sheet = new SKBitmap(Gap + Math.Min(Columns, _windows.Length) * (Width + Gap), Gap + rows * (Height + Line + Gap));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(new(0xFF1B2545));
        using var font = new SKFont(SKTypeface.Default, 17);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        for (var i = 0; i < _windows.Length; i++)
        {
            var (x, y) = (Gap + i % Columns * (Width + Gap), Gap + i / Columns * (Height + Line + Gap));
            // If a picture is missing, the program that should have taken it has said why.
            using var picture = SKImage.FromEncodedData(PieceOf(folder, i));
            if (picture is not null)
                canvas.DrawImage(picture, x, y, SKSamplingOptions.Default);
            canvas.DrawText(_windows[i].Name, x, y + Height + Line - 8, SKTextAlign.Left, font, ink);
        }
        sheet.SaveAs(file);
        Console.WriteLine(file);
    }
}
