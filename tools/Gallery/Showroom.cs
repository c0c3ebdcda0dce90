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
        game.Screen.Resize(options.Width, options.Height);
        game.Input.Source = new DeviceInput(_window);
        exhibit.Build(game);
        Show(game, alone ? options.Shot : options.Shot is { } folder ? Path.Combine(folder, exhibit.Name + ".png") : null);
    }

    /// <summary>Shows a running game, or takes a picture of it some seconds later.</summary>
    public void Show(Runtime game, string? shot)
    {
        using var renderer = new FrameRenderer(_window, game) { Patient = options.Shot is not null };
        if (shot is null)
            while (!_window.IsClosing)
                Draw();
        else
        {
            game.Play(options.After);
            // The picture is read before the window takes it.
            game.Step(draw: true);
            Save(game, shot);
        }

        void Draw()
        {
            game.Step(draw: true);
            _window.Present();
        }
    }

    /// <summary>A thing without any ground is shown by a camera that draws into a texture alone.</summary>
    void Save(Runtime game, string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        var texture = game.Ui.Canvases is [] ? game.Scenes.All<Camera>().FirstOrDefault()?.Target : null;
        using var picture = texture is null ? _window.Device.Capture() : _window.Device.Capture(texture);
        using var stream = File.Create(file);
        picture.Encode(stream, Path.GetExtension(file) == ".jpg" ? SKEncodedImageFormat.Jpeg : SKEncodedImageFormat.Png, 90);
        Console.WriteLine(file);
    }
}
