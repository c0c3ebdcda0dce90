using System.Collections.Concurrent;

namespace Game;

partial class Kit
{
    static readonly ConcurrentDictionary<Sprite, Texture> Wallpapers = [];
    static readonly Material Wandering = new("ui_pattern");

    /// <summary>A wallpaper that repeats one pale picture and drifts slowly.</summary>
    public RawImage Pattern(Sprite mark)
    {
        var pattern = Make("pattern", new RawImage(Wallpapers.GetOrAdd(mark, Wallpaper)) { Material = Wandering, Alpha = .18f, TakesTaps = false });
        pattern.Node.Add(new MaterialAspectRatioSetter(pattern));
        return pattern;

        static Texture Wallpaper(Sprite mark) => Texture.Draw("wallpaper", 400, 400, canvas =>
        {
            foreach (var corner in new[] { 50, 250 })
                canvas.Placed(corner, corner, 1, () => mark.Drawing!.Draw(canvas, new(100)));
        }, repeats: true);
    }
}
