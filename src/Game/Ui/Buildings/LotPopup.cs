using System.Numerics;

namespace Game;

/// <summary>A small window that stands on a lot, also while the camera moves. Moving the view closes it, and so does a tap beside it.</summary>
sealed class LotPopup : WindowFrame
{
    /// <summary>How far the close button reaches beyond the panel.</summary>
    const float Overhang = 34;

    internal Group Body { get; init; }
    internal Rect Panel { get; init; }
    internal Label Title { get; init; }

    /// <summary>The lot on which the window stands. It has to be set before the window opens.</summary>
    internal Transform Lot { get; set; }

    /// <summary>The sign over the lot to which the window points, seen from the lot.</summary>
    internal Vector3 Sign { get; set; }

    MCamera _camera;
    RayCastService _taps;

    /// <summary>The size of the screen in which the popup has last moved the view.</summary>
    Vector2 _fitted;

    void Construct(MCamera camera, RayCastService taps) => (_camera, _taps) = (camera, taps);

    protected override void OnCreate()
    {
        Panel.Node.Add(new Follow { Target = Lot, Beside = Sign, Camera = _camera.WorldCamera, Offset = new(0, 50) });
        _taps.EventPointerMoved += Leave;
        _taps.EventPointerUp += Leave;
    }

    protected override void OnDestroy()
    {
        _taps.EventPointerMoved -= Leave;
        _taps.EventPointerUp -= Leave;
    }

    /// <summary>Brings the popup back into view if the camera has left it.</summary>
    internal void ComeBack() => _fitted = Vector2.Zero;

    void Leave() => Node.GetInParents<Window>()!.CloseByFade();

    internal override void Rest()
    {
        this.KillTweens();
        (Body.Alpha, Panel.LocalScale) = (1, Vector3.One);
    }

    internal override Tween Open()
    {
        Rest();
        StayInView().Detach();
        return new Sequence(this).Unscaled()
            .Join(Body.FadeTo(1, .12f).From(.1f))
            .Join(Panel.ScaleTo(1, .5f).From(new Vector3(1, 1.1f, 1)).Ease(Ease.OutElastic));
    }

    internal override Tween Close()
    {
        this.KillTweens();
        return new Sequence(this).Unscaled()
            .Join(Body.FadeTo(0, .12f).Ease(Ease.InSine))
            .Join(Panel.ScaleTo(.2f, .12f).Ease(Ease.InSine));
    }

    /// <summary>Moves the view just as far as the popup would leave the screen, once the camera is at rest, and again when the screen has another size.</summary>
    async Task StayInView()
    {
        for (_fitted = Vector2.Zero; ;)
        {
            await Wait.Until(() => Runtime.Current.Screen.Size != _fitted && _camera.CameraMover is { Zooming: false, Turning: false }, Token);
            var screen = _fitted = Runtime.Current.Screen.Size;
            var canvas = Node.GetInParents<Canvas>()!.Root.Rect;
            var (unit, hud) = (screen.X / canvas.Width, Framing.Hud(screen));
            var foot = canvas.From(Panel, Vector2.Zero) * unit + screen / 2;
            var fit = new PopupFit(
                foot - new Vector2(Panel.Width / 2, 0) * unit, foot + new Vector2(Panel.Width / 2 + Overhang, Panel.Height + Overhang) * unit,
                new Vector2(hud.Left, hud.Bottom) * unit, screen - new Vector2(hud.Right, hud.Top) * unit);
            if (fit.Overflow != Vector2.Zero)
                await _camera.CameraMover.Fit(fit, foot);
        }
    }
}

partial class Kit
{
    /// <param name="art">What is for sale. It stands in the head, below the title.</param>
    internal LotPopup LotPopup(string title, HeaderLook look, Node art, params ReadOnlySpan<Node> parts)
    {
        const float width = 640, headerHeight = 490, inside = width - 2 * Surfaces.PopupRim;
        var label = Text(title, Letters.Title(62, look.Dark)).Fill(new(72, 0, 72, headerHeight - 124));
        var header = Picture(
            Surfaces.Header(new(inside, headerHeight), look.Tones, look.Line, new(inside / 2, 320), Surfaces.PopupRadius - Surfaces.PopupRim + 2),
            inside, headerHeight).With(art.At(Corner.Bottom, 0, -40), label);
        var body = Column(26, parts);
        body.Padding = new(20, 62, 20, 33);
        var panel = Make("panel", new Image(Surfaces.PopupFrame()), width);
        panel.Rect.Pivot = Corner.Bottom;
        panel.Node.Add(new ColumnLayout { Padding = new(Surfaces.PopupRim) });
        panel.Node.Add(new SizeFitter { Width = false });
        var close = CloseButton().Sized(96, 96).At(Corner.TopRight, Corner.Center, -28, -14).Free();
        var tail = Surface(Surfaces.BubbleTip(0xF3DFB8)).Sized(64, 42).At(Corner.Bottom, Corner.Top, 0, 1).Free();
        var group = new Group();
        panel.Node.Add(group);
        return Make(title, new LotPopup { Body = group, Panel = panel.Rect, Title = label, CloseButton = close })
            .Fill().With(panel.With(header, body, tail, close));
    }
}
