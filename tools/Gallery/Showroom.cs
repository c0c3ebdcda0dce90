using Engine;
using SkiaSharp;

namespace Gallery;

/// <summary>Shows exhibits in a window, or takes their pictures.</summary>
sealed class Showroom(Options options) : IDisposable
{
    readonly Window _window = new("Gallery", options.Width, options.Height, hidden: options.Shot is not null);

    public void Dispose() => _window.Dispose();

    /// <summary>Shows it until the window is closed; or saves its picture, several of them into a folder.</summary>
    public void Show(Exhibit exhibit, bool alone)
    {
        using var game = new Runtime();
        using var renderer = new FrameRenderer(_window, game) { Patient = options.Shot is not null };
        game.Screen.Resize(options.Width, options.Height);
        game.Input.Source = new DeviceInput(_window);
        exhibit.Build(game);

        if (options.Shot is null)
            while (!_window.IsClosing)
                Draw();
        else
        {
            game.Play(options.After);
            // The picture is read before the window takes it.
            game.Step(draw: true);
            Save(alone ? options.Shot : Path.Combine(options.Shot, exhibit.Name + ".png"));
        }

        void Draw()
        {
            game.Step(draw: true);
            _window.Present();
        }
    }

    void Save(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var picture = _window.Device.Capture();
        using var stream = File.Create(file);
        picture.Encode(stream, SKEncodedImageFormat.Png, 100);
        Console.WriteLine(file);
    }
}
