using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>Saves what the window shows, every few seconds.</summary>
sealed class Photographer(Window window, Clock clock, string folder)
{
    const double Seconds = 5;

    double _next = 1;
    int _taken;

    public void Join(GameLoop loop) => loop.On(Phase.EndOfFrame, Look, nameof(Photographer));

    void Look()
    {
        if (clock.RealTime < _next)
            return;
        _next = clock.RealTime + Seconds;
        Directory.CreateDirectory(folder);
        var file = Path.Combine(folder, $"{++_taken:000}.png");
        using var picture = window.Device.Capture();
        using var stream = File.Create(file);
        picture.Encode(stream, SKEncodedImageFormat.Png, 100);
        Console.WriteLine(file);
    }
}
