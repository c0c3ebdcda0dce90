using R3;

namespace Events;

/// <summary>The screen over an event's level: the usual one, with the event's pass and a way home.</summary>
public sealed class LevelEventGameScreen : GameScreen
{
    MSceneLoader _levels;
    EventPass _pass;
    PassDesk _desk;
    LiveEvent _live;
    bool _hasBar;

    public Button ExitButton { get; private set; }
    public Button PassButton { get; private set; }

    void Construct(MSceneLoader levels, LevelEvents events, EventPasses passes, PassDesk desk, MRemoteConfig remote) =>
        (_levels, _pass, _desk, _live, _hasBar) = (levels, passes[events.Here!], desk, events.Of(events.Here!), remote.GetBooleanValue("level_event_progress_bar_ui"));

    public override bool HasQuestTrio => true;

    protected override Node Top(Kit kit) => Node.Ui("top").Fill().With(
        QuestReader(),
        PassButton = !_hasBar ? PassMark(kit) : PassBar.Make(kit, _pass.Event).At(Corner.Top, -20, -158).Lies(PlaceBar),
        ExitButton = kit.RoundButton(Icon.Road).At(Corner.TopRight, -31, -172).Lies(exit => exit.At(Corner.TopRight, -172, -20)));

    /// <summary>Beside the currencies, if there is room up to the way home, or else below them.</summary>
    static void PlaceBar(Button bar)
    {
        const float beside = 1200, wayHome = 310;
        if (beside + bar.Rect.Width + wayHome < Lying.Width)
            bar.At(Corner.TopLeft, beside, -28);
        else
            bar.At(Corner.Top, 0, -158);
    }

    /// <summary>A button in place of the pass's large bar: the event's mark, the time left, how many rewards can be taken, and how far it is to the next.</summary>
    RoundButton PassMark(Kit kit)
    {
        var mark = kit.RoundEventButton(_pass.Event.Pass.Mark, Tones.Gold).At(Corner.TopRight, -220, -172).Lies(mark => mark.At(Corner.TopRight, -350, -20));
        mark.Own(_live.SecondsLeft.Subscribe(left => mark.Text = left.FormatTimeEV4Max2()));
        if (_pass.Track is not { } track)
            return mark;
        var bar = kit.Bar(Tones.Gold, width: 420, height: 58).At(Corner.Left, Corner.Right, -20, 0).Lies(bar => bar.At(Corner.Bottom, Corner.Top, 0, -40));
        // It says when there is something to claim, so a tap on it leads there, too.
        bar.Node.Require<Image>().TakesTaps = true;
        mark.Own(track.Changed.Prepend(Unit.Default).Subscribe(_ =>
        {
            mark.Badge.Count = track.Ready.Count();
            PassBar.Fill(bar, track);
        }));
        return mark.With(bar);
    }

    /// <summary>The face of the event's machine, which looks over the edge of the middle quest.</summary>
    Node QuestReader()
    {
        var face = _pass.Event.Machine?.Face?.Invoke() ?? _pass.Event.Pass.Face();
        // The face is small and may be drawn anew in every frame, so it gets fewer pixels than other pictures.
        face.Detail = 1.5f;
        return Kit.Make("reader", face, 380, 324).At(Corner.Bottom, 0, 312).Lies(reader => reader.Rect.LocalScale = default).Node;
    }

    /// <summary>The tokens of the machine, and the money for the managers.</summary>
    protected override IReadOnlyList<CurrencyPanel> Others(Kit kit) =>
        [.. new[] { _pass.Event.Machine?.Token, _pass.Event.Recipe.Managers.Currency.AsLoot(0).ID }.OfType<RewardId>().Select(currency => kit.Tokens(currency, canBuy: false, width: 220))];

    public override Tones BarTones => _pass.Event.Machine?.Panel ?? base.BarTones;

    /// <summary>The road leads home.</summary>
    public override (Sprite Icon, string Text) WayBack => (_pass.Event.Pass.Mark, "detour_play");

    protected override void OnAwakeInner()
    {
        base.OnAwakeInner();
        ExitButton.Clicked += _levels.ReturnFromLevelEventLevel;
        PassButton.Clicked += () => _desk.Show(_pass);
    }
}
