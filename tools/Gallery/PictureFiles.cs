using SkiaSharp;

namespace Gallery;

static class PictureFiles
{
    /// <summary>Saves the picture as PNG, or as JPEG if the name asks for that. Makes its folder if there is none.</summary>
    public static void SaveAs(this SKBitmap picture, string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create(file);
        picture.Encode(stream, Path.GetExtension(file) == ".jpg" ? SKEncodedImageFormat.Jpeg : SKEncodedImageFormat.Png, 90);
    }
}
