using System.Buffers.Binary;
using System.Text;
using SkiaSharp;

namespace Gallery;

/// <summary>Makes the files in which systems look for the icon of a program.</summary>
static class ProgramIcon
{
    /// <summary>Apple's name for each size.</summary>
    static readonly (int Size, string Name)[] OfMac = [(32, "ic11"), (64, "ic12"), (128, "ic07"), (256, "ic08"), (512, "ic09"), (1024, "ic10")];

    static readonly int[] OfWindows = [16, 24, 32, 48, 64, 256];

    public static void Save(string folder)
    {
        File.WriteAllBytes(Path.Combine(folder, "icon.ico"), ForWindows());
        File.WriteAllBytes(Path.Combine(folder, "icon.icns"), ForMac());
    }

    /// <summary>A list of the pictures, then the pictures.</summary>
    static byte[] ForWindows()
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        var pictures = OfWindows.Select(Draw).ToArray();
        var start = 6 + 16 * pictures.Length;
        writer.Write((short)0);
        writer.Write((short)1);
        writer.Write((short)pictures.Length);
        foreach (var (size, picture) in OfWindows.Zip(pictures))
        {
            // The file format writes the largest size as 0.
            writer.Write((byte)size);
            writer.Write((byte)size);
            writer.Write((short)0);
            writer.Write((short)1);
            writer.Write((short)32);
            writer.Write(picture.Length);
            writer.Write(start);
            start += picture.Length;
        }
        foreach (var picture in pictures)
            writer.Write(picture);
        return file.ToArray();
    }

    /// <summary>Each part has its name and length before it, and so has the whole.</summary>
    static byte[] ForMac() => Part("icns", [.. OfMac.SelectMany(icon => Part(icon.Name, Draw(icon.Size)))]);

    static byte[] Part(string name, byte[] content)
    {
        var head = new byte[8];
        Encoding.ASCII.GetBytes(name, head);
        BinaryPrimitives.WriteInt32BigEndian(head.AsSpan(4), head.Length + content.Length);
        return [.. head, .. content];
    }

    static byte[] Draw(int size)
    {
        var drawing = Art.Icon.Emblem.Drawing!;
        using var picture = new SKBitmap(size, size);
        using (var canvas = new SKCanvas(picture))
        {
            canvas.Clear();
            canvas.Scale(size / drawing.Size.X);
            drawing.Draw(canvas, drawing.Size);
        }
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
