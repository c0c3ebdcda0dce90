using Engine;
using SkiaSharp;

namespace Game;

/// <summary>A picture that fills its place at any shape of the window, and loses only what sticks out.</summary>
public sealed class CoverPicture(Rect picture, float aspect) : Component
{
    protected override void OnEnable() => Fit();
    protected override void OnRectSizeChanged() => Fit();

    void Fit() => picture.Size = Rect.Width / Rect.Height < aspect
        ? new(Rect.Height * aspect, Rect.Height)
        : new(Rect.Width, Rect.Width / aspect);
}

partial class Kit
{
    /// <param name="file">Below assets/pictures.</param>
    public CoverPicture CoverPicture(string file)
    {
        var pixels = Pixels(file);
        var picture = Make("picture", new RawImage(new(file, pixels.Width, pixels.Height) { Pixels = pixels }));
        return Make(file, new CoverPicture(picture.Rect, (float)pixels.Width / pixels.Height)).Fill().With(picture);
    }

    static SKBitmap Pixels(string file)
    {
        using var data = SKData.Create(Path.Combine(AppContext.BaseDirectory, "assets", "pictures", file))
            ?? throw new FileNotFoundException($"There is no picture {file}.");
        using var codec = SKCodec.Create(data);
        return SKBitmap.Decode(codec, new(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
    }
}
