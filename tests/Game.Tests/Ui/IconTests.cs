using System.Reflection;
using SkiaSharp;

namespace Game.Tests;

public sealed class IconTests
{
    static IEnumerable<Sprite> All =>
        from icons in GameModules.Types.Append(typeof(Icon))
        where icons.Name == nameof(Icon) || icons.Name.EndsWith("Icons")
        from property in icons.GetProperties(BindingFlags.Public | BindingFlags.Static)
        where property.PropertyType == typeof(Sprite)
        select (Sprite)property.GetValue(null)!;

    [Fact]
    public void No_icon_is_empty_or_cut_off_at_the_edge_of_its_picture() => Assert.All(All, icon =>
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
