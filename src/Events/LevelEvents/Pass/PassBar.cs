using R3;

namespace Events;

/// <summary>The way to the next step of the pass, over the level of an event.</summary>
sealed class PassBar(Bar bar, Badge news, Pill timer) : Component
{
    EventPass _pass;
    LiveEvent _live;

    void Construct(LevelEvents events, EventPasses passes) => (_pass, _live) = (passes[events.Here!], events.Of(events.Here!));

    protected override void OnCreate()
    {
        if (_pass.Track is not { } track)
        {
            Node.ActiveSelf = false;
            return;
        }
        Own(track.Changed.Prepend(Unit.Default).Subscribe(_ => Show(track)));
        Own(_live.SecondsLeft.Subscribe(left => timer.Text = TimeSpan.FromSeconds(left).FormatTimeShort()));
    }

    void Show(RewardTrack track)
    {
        news.Count = track.Ready.Count();
        (bar.Value, bar.Text) = ((float)(track.Score / track.Next), Write(track.Score, track.Next));
    }

    /// <summary>What the player has earned, and what the next step takes.</summary>
    public static string Write(double earned, double next) => $"{earned.ToPrettyString(showSmallAmounts: false)}/{next.ToPrettyString()}";

    public static Button Make(Kit kit, LevelEvent one)
    {
        var bar = kit.Bar(Tones.Gold, width: 560, height: 56).At(Corner.Left, 150, -29);
        var (news, timer) = (kit.Badge().At(Corner.TopRight, Corner.Center, -12, -12), kit.Timer(size: 36).At(Corner.TopRight, -160, -12));
        var whole = kit.TapArea().Sized(930, 136).With(
            kit.Surface(Surfaces.Panel(one.Poster.Sheet, 50)).Fill(), kit.Icon(one.Pass.Mark, 168).At(Corner.Left, Corner.Center, 66, 2),
            kit.Text(one.Pass.Title, Letters.Outlined(48, one.Poster.Dark) with { Align = TextAlign.Left }).Sized(370, 62).At(Corner.TopLeft, 160, -10),
            timer, bar, kit.Icon(Icon.Gift, 116).At(Corner.Right, -22, 2).With(news));
        whole.Node.Add(new PassBar(bar, news, timer));
        whole.ShrinkWhilePressed(whole, .97f);
        return whole;
    }
}
