using SkiaSharp;

namespace Game;

/// <summary>A picture from a file. It is large, so its memory is freed together with this component.</summary>
public sealed class Photo(Texture texture) : Component
{
    protected override void OnDestroy() => texture.Free();
}

partial class Kit
{
    /// <summary>Decoded on another thread while the window opens.</summary>
    /// <param name="file">Below assets/pictures.</param>
    /// <param name="width">Its height follows from its shape.</param>
    public RawImage Photo(string file, float width = 100)
    {
        var codec = SKCodec.Create(Path.Combine(AssetLibrary.Folder, "pictures", file)) ?? throw new InvalidDataException($"The picture {file} is missing or damaged.");
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var decoding = Task.Run(() =>
        {
            using (codec)
                return SKBitmap.Decode(codec, info);
        });
        Texture texture = null!;
        texture = new(file, info.Width, info.Height) { Completing = Complete };
        var photo = Make(file, new RawImage(texture), width, width * info.Height / info.Width);
        photo.Node.Add(new Photo(texture));
        return photo;

        bool Complete()
        {
            if (decoding is not null)
                texture.Stamp(default, decoding.GetAwaiter().GetResult());
            decoding = null;
            return true;
        }
    }
}
