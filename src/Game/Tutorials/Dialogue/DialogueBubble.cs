namespace Game;

/// <summary>
/// A bubble with its tip over somebody's head. It has the same size from any distance, and near an edge of the screen it leans
/// inwards. It is used once, so that disposing it late can't hide what somebody else says.
/// </summary>
public sealed class DialogueBubble : Component, IDisposable
{
    const float Widest = 640, TipHeight = 40, TipRoom = 76, IconSize = 110;

    Image _body;
    Image? _icon;
    Label? _text;
    Tween? _growing;

    public BubbleContent Content { get; private init; }
    public Transform Speaker { get; private init; }
    public bool IsShown { get; private set; } = true;

    /// <summary>The bubble without its tip.</summary>
    public Rect Body => _body.Rect;

    internal static DialogueBubble Over(Transform speaker, Camera camera, BubbleContent content)
    {
        var bubble = new DialogueBubble { Content = content, Speaker = speaker };
        var node = Node.Ui("bubble").Sized(0, 0);
        node.Add(new Follow { Target = speaker, Camera = camera });
        node.Add(bubble);
        bubble.Build(new());
        return bubble;
    }

    public void ChangeIcon(Sprite icon) => _icon?.Sprite = icon;

    /// <summary>Changes the words. The bubble keeps its width.</summary>
    public void ChangeText(string text) => _text?.SetText(text);

    public void Dispose()
    {
        if (!IsShown)
            return;
        IsShown = false;
        _growing?.Kill();
        if (this.Exists())
            _ = this.ScaleTo(0, .3f).Ease(Ease.InBack).Link(Node).OnComplete(Node.Destroy);
    }

    protected override void OnEnable()
    {
        Transform.LocalScale = new(.3f);
        _growing = this.ScaleTo(1, .4f).Ease(Ease.OutBack).Link(Node);
    }

    protected override void OnLateUpdate()
    {
        if (!Speaker.Node.Exists() || !Speaker.Node.IsActive)
            Dispose();
        var (x, half) = (Transform.Position.X, Body.Width / 2);
        var room = Math.Max(0, Node.Parent!.Rect.Width / 2 - Kit.Gap - half);
        var reach = Math.Max(0, half - TipRoom);
        Body.AnchoredPosition = new(Math.Clamp(Math.Clamp(x, -room, room) - x, -reach, reach), TipHeight);
    }

    void Build(Kit kit)
    {
        _body = kit.Icon(Surfaces.Bubble(48)).At(Corner.Bottom, 0, TipHeight);
        _body.Node.Add(new RowLayout { Gap = Kit.Gap, Padding = Content.Text.Length > 0 ? new(40, 26) : new(24) });
        _body.Node.Add(new SizeFitter());
        if (Content.Icon is { } icon)
            _body.With(_icon = kit.Icon(icon, IconSize));
        if (Content.Text.Length > 0)
        {
            _text = kit.Text(Content.Text, Letters.Paragraph(48));
            _text.Node.Add(new LayoutItem { Width = WidthOf(_text) });
            _body.With(_text);
        }
        if (Content.OnTap is { } tapped)
        {
            _body.TakesTaps = true;
            _body.Node.Add<Button>().Clicked += tapped;
            _body.Stirring(Bounce.Invitation);
        }
        Node.Add(_body, kit.Surface(Surfaces.BubbleTip()).Sized(64, TipHeight + 2).At(Corner.Bottom));
    }

    /// <summary>Lines of about the same length, rather than a long one and a lonely word.</summary>
    static float WidthOf(Label text)
    {
        var lines = MathF.Ceiling(text.PreferredWidth / Widest);
        return text.PreferredWidth / lines + (lines > 1 ? 80 : 4);
    }
}
