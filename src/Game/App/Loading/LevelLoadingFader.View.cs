namespace Game;

partial class LevelLoadingFader
{
    /// <summary>Builds on other threads what takes longest.</summary>
    protected override Task Prepare(CancellationToken token) =>
        Runtime.Current.Display.IsWatched ? Background.Run(() => _models = StateModel.Prepare(stats.LevelNumber)) : Task.CompletedTask;

    protected override IEnumerable<Node> Build(Kit kit)
    {
        const uint outline = 0x3A1A1E;
        var isHome = stats.LevelNumber > 0 && stats.LevelNumber % Campaign.Levels.Count == 0;
        var state = Campaign.State(stats.LevelNumber);
        var greeting = isHome ? "loading_home" : stats.LevelNumber % Campaign.LevelsInState == 0 ? $"loading_welcome_{state}" : $"state_{state}";
        _bar = kit.CarLoadingBar();
        _gems.AddRange(Gems.Select(place => kit.Icon(Icon.Gem, 84).At(Corner.Center, (place - .5f) * _bar.Rect.Width, -96)));
        yield return kit.Surface(Surfaces.TableTop()).Fill();
        yield return Lying.Framed(Node.Ui("way").With(
            _models is [] ? Node.Ui("nobody watches")
                : Kit.Make("state", new StateModel(stats.LevelNumber, stats.OverallLevelNumber + 1)).Fill(new(0, 390, 0, 350)).Lies(state => state.Fill(new(Kit.PageWidth - 60, 0, 0, 0))),
            Node.Ui("words").Fill().Lies(Left).With(
                kit.Text("loading_level_phrase", Letters.Title(88, outline)).Sized(1200, 120).At(Corner.Top, 0, -112).Lies(text => text.At(Corner.Center, 0, 270)),
                kit.Ribbon(greeting, new(0xFF5A4E, 0xE01F2E), 0x7A1218, 800, 116).At(Corner.Top, 0, -262).Lies(ribbon => ribbon.At(Corner.Center, 0, 110)),
                Node.Ui("drive").Sized(_bar.Rect.Width, _bar.Rect.Height).At(Corner.Bottom, 0, 250).Lies(drive => drive.At(Corner.Center, 0, -170))
                    .With(_bar).With([.. _gems.Select(gem => gem.Node)]))));
    }

    /// <summary>Puts the words beside the table, in a window that lies.</summary>
    static void Left(Node words) => (words.Rect.AnchorMin, words.Rect.AnchorMax, words.Rect.Offsets) = (Corner.BottomLeft, Corner.TopLeft, new(0, 0, -Kit.PageWidth, 0));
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
