using System.Numerics;

namespace Game;

/// <summary>
/// A window that looks like a pump, and doesn't cover the business that it is about. It comes up from below and goes down again on a tap beside it,
/// so that the next business is one tap away. In a window that lies it stands at the right edge.
/// </summary>
sealed class PumpFrame : WindowFrame
{
    internal Group Body { get; init; }
    internal Rect Panel { get; init; }

    /// <summary>The business that the pump is about. It has to be set before the pump opens.</summary>
    internal Site Site { get; set; }

    bool _isOpen;
    CloserLook _look;
    RayCastService _taps;

    void Construct(CloserLook look, RayCastService taps) => (_look, _taps) = (look, taps);

    protected override void OnCreate()
    {
        _taps.EventPointerUp += Leave;
        // Stars, lessons and other windows close the pump at once, without its way down.
        Node.GetInParents<Window>()!.Closing += _ =>
        {
            _isOpen = false;
            _look.End();
        };
    }

    protected override void OnDestroy() => _taps.EventPointerUp -= Leave;

    void Leave() => Node.GetInParents<Window>()!.CloseByFade();

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var lies = Rect.Width >= Rect.Height * Lying.From;
        var near = lies ? Rect.Height / Lying.Height : 1;
        Panel.Node.At(lies ? Corner.BottomRight : Corner.Bottom, lies ? -Kit.Margin : 0);
        Panel.LocalScale = new(near, near, 1);
        if (_isOpen)
            ShowSite().Detach();
    }

    internal override void Rest()
    {
        this.KillTweens();
        (Body.Alpha, Body.Rect.AnchoredPosition) = (1, default);
    }

    internal override Tween Open()
    {
        Rest();
        _isOpen = true;
        ShowSite().Detach();
        return new Sequence(this).Unscaled()
            .Join(Body.FadeTo(1, .08f).From(0))
            .Join(Body.SlideYTo(0, .24f).From(-460).Ease(Ease.OutBackBy(.8)));
    }

    internal override Tween Close()
    {
        this.KillTweens();
        return new Sequence(this).Unscaled()
            .Join(Body.SlideYTo(-500, .15f).Ease(Ease.InSine))
            .Join(Body.FadeTo(0, .15f).Ease(Ease.InSine));
    }

    /// <summary>Moves the camera once the pump has been laid out and its height is known.</summary>
    async Task ShowSite()
    {
        await Wait.Frames(2, Token);
        var (lies, near, hud) = (Panel.Pivot.X > .5f, Panel.LocalScale.X, Framing.Hud(Runtime.Current.Screen.Size));
        var (from, to) = (new Vector2(hud.Left, hud.Bottom / 4), Rect.Size - new Vector2(hud.Right, hud.Top));
        if (lies)
            to.X = Rect.Width - (Panel.Width + 2 * Kit.Margin) * near;
        else
            from.Y = Panel.Height;
        _look.At(Site, from / Rect.Size, to / Rect.Size);
    }
}

partial class Kit
{
    /// <param name="lamp">What stands on the globe on top of the pump.</param>
    /// <param name="beside">What stands beside the name.</param>
    internal PumpFrame Pump(string name, HeaderLook look, Node lamp, Node beside, params ReadOnlySpan<Node> parts)
    {
        const float globe = 300;
        var title = Text(name, Letters.Title(92, look.Dark) with { Align = TextAlign.Left }).Grow();
        var head = Row(20, title, beside);
        head.Padding = new(56, 0, 156, 0);
        head.Node.Add(new LayoutItem { Height = 128, Stretch = true });
        var front = Make("front", new Image(Surfaces.PumpFront()) { TakesTaps = false });
        front.Node.Add(new ColumnLayout { Gap = 26, Padding = new(36, 36, 36, 26) });
        front.Node.Add(new LayoutItem { Stretch = true });
        var panel = Make("pump", new Image(Surfaces.PumpBody(look.Tones with { Top = look.Tones.Bottom })), PageWidth - 12).At(Corner.Bottom);
        panel.Node.Add(new ColumnLayout { Padding = new(54, 30, 54, 30) });
        panel.Node.Add(new SizeFitter { Width = false });
        var close = CloseButton().At(Corner.TopRight, Corner.Center, -70, -26).Free();
        var body = new Group();
        var rising = Node.Ui("rising").Fill().With(panel.With(
            Icon(Surfaces.Globe(globe), globe).At(Corner.TopLeft, Corner.Bottom, 196, -28).Free().With(lamp.Fill()), head, front.With(parts), close));
        rising.Add(body);
        return Make(name, new PumpFrame { Body = body, Panel = panel.Rect, CloseButton = close }).Fill().With(rising);
    }
}
