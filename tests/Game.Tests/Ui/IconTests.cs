using Engine;
using SkiaSharp;

namespace Game.Tests;

public sealed class IconTests
{
    [Fact]
    public void No_icon_is_empty_or_cut_off_at_the_edge_of_its_picture() => Assert.All(Icon.All, icon =>
    {
        const int size = 124;
        using var picture = new SKBitmap(size, size);
        using (var canvas = new SKCanvas(picture))
        {
            canvas.Clear();
            canvas.Translate(icon.Bleed.Left, icon.Bleed.Top);
            icon.Drawing!.Draw(canvas, icon.Size);
        }

        Assert.Contains(picture.Pixels, pixel => pixel.Alpha == 255);
        for (var i = 0; i < size; i++)
            Assert.All([(i, 0), (i, size - 1), (0, i), (size - 1, i)], point => Assert.Equal(0, picture.GetPixel(point.Item1, point.Item2).Alpha));
    });
}
