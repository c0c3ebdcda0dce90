using Engine;

namespace Game;

partial class LevelLoadingFader
{
    protected override IEnumerable<Node> Build(Kit kit)
    {
        var state = (StateName)(stats.StateNumber % 3);
        var level = stats.LevelNumber % StateMap.Levels;
        var isHome = stats.LevelNumber > 0 && stats.LevelNumber % Campaign.Levels.Count == 0;
        var greeting = isHome ? "loading_home" : level == 0 ? $"loading_welcome_{state}" : $"state_{state}";
        yield return kit.Sunburst(new(0x6FC6FF, 0x2E6FD8));
        yield return kit.Text("loading_level_phrase", Letters.Title(88, 0x14407A)).Sized(1200, 120).At(Corner.Top, 0, -172);
        yield return kit.Ribbon(greeting, new(0xFF5A4E, 0xE01F2E), 0x7A1218, 800, 116).At(Corner.Top, 0, -330);
        yield return kit.Map(state, level, stats.OverallLevelNumber).At(Corner.Center, 0, 30);
        yield return _bar = kit.CarLoadingBar(Tones.Gold).At(Corner.Bottom, 0, 250);
        foreach (var place in Gems)
        {
            var gem = kit.Icon(Icon.Gem, 84);
            _gems.Add(gem);
            yield return gem.At(Corner.Bottom, Corner.Center, (place - .5f) * _bar.Rect.Width, 200);
        }
    }
}

partial class Kit
{
    /// <summary>A lively ground for a whole screen: a colour with beams from its middle.</summary>
    public Image Sunburst(Tones tones)
    {
        var rays = Picture(Surfaces.Rays(0xFFFFFF, 2800, 18), 2800, 2800);
        rays.Alpha = .16f;
        return Make("sunburst", new Image(Surfaces.Ground(tones))).Fill().With(rays);
    }
}
