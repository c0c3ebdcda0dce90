using Engine;

namespace Game;

partial class LevelLoadingFader
{
    /// <summary>Makes beside the frames what takes longest.</summary>
    protected override Task Prepare(CancellationToken token) =>
        Runtime.Current.Display.IsWatched ? Background.Run(() => _models = StateTable.Ahead(stats.LevelNumber)) : Task.CompletedTask;

    protected override IEnumerable<Node> Build(Kit kit)
    {
        const uint outline = 0x3A1A1E;
        var isHome = stats.LevelNumber > 0 && stats.LevelNumber % Campaign.Levels.Count == 0;
        var state = Campaign.State(stats.LevelNumber);
        var greeting = isHome ? "loading_home" : stats.LevelNumber % Campaign.LevelsInState == 0 ? $"loading_welcome_{state}" : $"state_{state}";
        yield return kit.Surface(Surfaces.TableTop()).Fill();
        if (_models is not [])
            yield return Kit.Make("state", new StateModel(stats.LevelNumber, stats.OverallLevelNumber + 1)).Fill(new(0, 410, 0, 350));
        yield return kit.Text("loading_level_phrase", Letters.Title(88, outline)).Sized(1200, 120).At(Corner.Top, 0, -172);
        yield return kit.Ribbon(greeting, new(0xFF5A4E, 0xE01F2E), 0x7A1218, 800, 116).At(Corner.Top, 0, -330);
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
