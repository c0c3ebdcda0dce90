using Engine;
using SkiaSharp;

namespace Game;

/// <summary>A picture from a file. It is large, so that its memory goes with it.</summary>
public sealed class Photo(Texture texture) : Component
{
    protected override void OnDestroy() => texture.Free();
}

partial class Kit
{
    /// <param name="file">Below assets/pictures.</param>
    /// <param name="width">Its height follows from its shape.</param>
    public RawImage Photo(string file, float width = 100)
    {
        using var data = SKData.Create(Path.Combine(AssetLibrary.Folder, "pictures", file));
        using var codec = (data is null ? null : SKCodec.Create(data)) ?? throw new InvalidDataException($"The picture {file} is missing or damaged.");
        var pixels = SKBitmap.Decode(codec, new(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        var texture = new Texture(file, pixels.Width, pixels.Height) { Pixels = pixels };
        var photo = Make(file, new RawImage(texture), width, width * pixels.Height / pixels.Width);
        photo.Node.Add(new Photo(texture));
        return photo;
    }
}
