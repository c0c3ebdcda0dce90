namespace Game;

/// <summary>The way to the level of an event: June drives there in whatever drives there, without her hat. On the way home she has it back.</summary>
sealed class LevelEventLoadingFader(IEventLevel level, bool isReturning) : SceneFader
{
    const uint Outline = 0x1A1040;

    WayIn _way;
    FareMeter? _meter;
    float _progress;

    protected override float FadeInTime => .3f;

    public override void OnProgressUpdated(float progress)
    {
        _progress = progress;
        _meter?.OnProgressUpdated(progress);
    }

    /// <summary>Ends soon, so that nobody waits for longer than the loading takes.</summary>
    public override Task AnimateLeftParts(CancellationToken token) => _meter?.ArriveIn(.2, token) ?? Task.CompletedTask;

    protected override Task Prepare(CancellationToken token) => Background.Run(() => WayIn.Prepare(level));

    protected override IEnumerable<Node> Build(Kit kit)
    {
        var (way, name) = (level.Look.Way, level.Look.NameKey);
        yield return kit.Surface(Surfaces.Plate(way.Sky, 1)).Fill();
        yield return Lying.Framed(Node.Ui("way in").With(
            _way = Kit.Make("way in", new WayIn(level, isReturning)).Fill(),
            kit.Icon(Surfaces.Streaks(2600)).Sized(2600, 2600).At(Corner.Center, 0, 300).Lies(streaks => streaks.Sized(3400, 3400).At(Corner.Center, 0, 120)),
            kit.Dusk(620),
            kit.Text(isReturning ? "return_from_event" : "heading_to_event", Letters.Title(150, Outline) with { Wrap = true, LineHeight = .98f }).Sized(1080, 340).At(Corner.Top, 0, -70)
                .Lies(title => title.Sized(1700, 140).At(Corner.Top, 0, -24)),
            _meter = kit.FareMeter(way.Meter, name).At(Corner.Bottom, 0, 190).Lies(Shrink),
            kit.Text($"{name}_on_the_way", Letters.Outlined(52, Outline)).Sized(1180, 70).At(Corner.Bottom, 0, 84).Lies(line => line.Sized(1800, 70).At(Corner.Bottom, 0, 26))));
        _meter.Moved += Approach;
        _meter.OnProgressUpdated(_progress);
        Approach();
    }

    /// <summary>A low window needs the room for June.</summary>
    static void Shrink(FareMeter meter)
    {
        meter.At(Corner.Bottom, 0, 104);
        meter.Transform.LocalScale = new(.8f);
    }

    void Approach() => _way.Nearness = isReturning ? 1 - _meter!.T : _meter!.T;
}
