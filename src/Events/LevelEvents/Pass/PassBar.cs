using R3;

namespace Events;

/// <summary>The bar of the pass, over the level of an event: the progress to the next step, and its reward.</summary>
sealed class PassBar(Bar bar, Badge news, Pill timer, Label reached, NextStep next, UIObjectAnimator beckoning) : Component
{
    static readonly Tones Claimable = new(0x9CF05C, 0x2FB53A);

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
        Own(_live.SecondsLeft.Subscribe(left => timer.Text = left.FormatTimeEV4Max2()));
    }

    void Show(RewardTrack track)
    {
        var ready = track.Ready.Count();
        news.Count = ready;
        reached.Text = track.Reached > 0 ? $"{track.Reached}" : "";
        Fill(bar, track);
        beckoning.Enabled = ready > 0;
        next.Show(track);
    }

    /// <summary>Shows how far it is to the next step, or that there is something to claim.</summary>
    public static void Fill(Bar bar, RewardTrack track)
    {
        var isReady = track.Ready.Any();
        (bar.Value, bar.Text) = isReady ? (1, "claim".Localized())
            : track.Reached == track.Steps.Count ? (1, "pass_completed".Localized())
            : ((float)((track.Score - From(track)) / (track.Next - From(track))), Write(track.Score, track.Next));
        bar.Tones = isReady ? Claimable : Tones.Gold;
    }

    static double From(RewardTrack track) => track.Reached == 0 ? 0 : track.Steps[track.Reached - 1].From;

    /// <summary>What the player has earned, and what he needs for the next step.</summary>
    public static string Write(double earned, double next) => $"{earned.ToPrettyString(showSmallAmounts: false)}/{next.ToPrettyString()}";

    public static Button Make(Kit kit, LevelEvent one)
    {
        var bar = kit.Bar(Tones.Gold, width: 560, height: 58).At(Corner.Left, 148, -30);
        var (news, timer) = (kit.Badge().At(Corner.TopRight, Corner.Center, -12, -8), kit.Timer(size: 32).At(Corner.TopRight, -222, -14));
        var reached = kit.Value("", Letters.OnGold(72)).Sized(110, 90).At(Corner.Center, 0, -6);
        var next = NextStep.Make(kit);
        var (content, beckoning) = (Node.Ui("content").Fill(), new UIObjectAnimator(new Bounce(.06f, Interval: 1.9f, Duration: .44f)) { Enabled = false });
        content.Add(beckoning);
        var whole = kit.TapArea().Sized(940, 142).With(content.With(
            kit.Surface(Surfaces.Panel(one.Poster.Sheet, 50)).Fill(), kit.Icon(one.Pass.Mark, 176).At(Corner.Left, Corner.Center, 62, 4).With(reached),
            kit.Text(one.Pass.Title, Letters.Outlined(48, one.Poster.Dark) with { Align = TextAlign.Left }).Sized(286, 62).At(Corner.TopLeft, 160, -10),
            timer, bar, next.At(Corner.Right, -4, -6).With(news)));
        whole.Node.Add(new PassBar(bar, news, timer, reached, next, beckoning));
        whole.ShrinkWhilePressed(whole, .97f);
        return whole;
    }
}
