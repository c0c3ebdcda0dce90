namespace Events;

/// <summary>
/// A photograph of an event's world in a frame with lamps, with the words that matter on it. The more there is to do at an event, the larger and
/// brighter is its board.
/// </summary>
abstract class Billboard(Detour detour, Tones frame, int lamps, bool isLit = true) : Component
{
    readonly List<Node> _lamps = [];
    Node _photo;

    public Detour Detour => detour;

    /// <summary>The board's share of the scaffold's height.</summary>
    public abstract float Share { get; }

    /// <summary>The player has tapped the board's button, or wants to see all prizes of the event.</summary>
    public event Action? Clicked, PrizesClicked;

    protected static Kit Kit { get; } = new();
    protected EventPoster Poster => detour.Event.Poster;

    /// <summary>A tap anywhere on the board shows the event's prizes.</summary>
    protected virtual bool IsDoor => true;

    /// <summary>Whether the words in the photograph are shown. On dark boards they can't be read, and the title covers them.</summary>
    protected virtual bool IsReadable => isLit;

    /// <summary>Where a board is too low for the whole world: the share of what is cut off that is above the visible part.</summary>
    protected virtual float? Above => null;

    /// <summary>The time left; null on boards that don't show it.</summary>
    protected Pill? Time { get; set; }

    public static Billboard Of(Detour detour, bool isNext) => Hang<Billboard>(detour.State switch
    {
        DetourState.Open => new OpenBoard(detour),
        DetourState.Over => new OverBoard(detour),
        DetourState.Counting => new CountingBoard(detour),
        _ => isNext ? new NextBoard(detour) : new LaterBoard(detour),
    });

    protected static T Hang<T>(T board) where T : Billboard
    {
        var node = Node.Ui(board.Detour.Event.Id);
        node.Add(board);
        board.Build();
        return board;
    }

    public virtual void ShowTime(TimeSpan left) => Time?.Text = left.FormatTimeEV4Max2();

    /// <summary>Lets the lamps flash, and the board swing once on its hooks.</summary>
    public void Arrive(float delay)
    {
        this.TurnTo(default, .7f).From(new(0, 0, 2.2f)).Ease(Ease.OutBackBy(4)).Unscaled().Delay(delay);
        foreach (var lamp in _lamps)
            lamp.PunchScale(.3f, .4f, 3).Unscaled().Delay(delay + .1f);
    }

    protected abstract void Dress(Node picture, Node front);

    protected void Click() => Clicked?.Invoke();
    protected void ShowPrizes() => PrizesClicked?.Invoke();

    /// <summary>Covers a part of the poster with bare planks, as if it weren't finished.</summary>
    /// <returns>The man who pastes the poster.</returns>
    protected static Node HalfPasted(Node picture)
    {
        var (planks, man) = (Kit.Surface(ScaffoldSurfaces.Planks), BillPoster.At(.84f));
        (planks.Rect.AnchorMin, planks.Rect.AnchorMax) = (new(.68f, 0), Corner.TopRight);
        picture.With(planks, man);
        return man;
    }

    /// <summary>The event's host, behind the lower edge of the photograph.</summary>
    protected static Node Host(PersonLook who, string gesture, float scale)
    {
        var host = Kit.Person(who, gesture);
        host.Transform.LocalScale = new(scale);
        return host;
    }

    /// <summary>Darkens a photograph: the later the event comes, the more.</summary>
    protected static Image Shade(float depth)
    {
        var shade = Kit.Surface(Surfaces.Plate(new(0x1B2545, 0x1B2545), 1)).Fill();
        shade.Alpha = depth;
        return shade;
    }

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        if (Above is not { } above)
            return;
        var rest = Math.Min(0, Rect.Height - Rect.Width);
        _photo?.Fill(new(0, rest * above, 0, rest * (1 - above)));
    }

    protected Label Title(string key, float size, params object[] values) =>
        Kit.Text(key, Letters.Title(size, Poster.Dark) with { Align = TextAlign.Left }, values);

    protected Label Line(float size) => Kit.Text(Poster.Line, Letters.Outlined(size, Poster.Dark) with { Align = TextAlign.Left });

    void Build()
    {
        var picture = Node.Ui("picture").Fill(new(ScaffoldSurfaces.FrameWidth * .7f));
        picture.Add(new Mask());
        var front = Node.Ui("front").Fill();
        Node.Add(picture.With(_photo = (IsReadable ? Poster : Poster with { Words = [] }).View(Kit)), Kit.Surface(ScaffoldSurfaces.Frame(frame)).Fill());
        if (IsDoor)
        {
            var door = Kit.TapArea().Fill();
            door.Clicked += ShowPrizes;
            door.ShrinkWhilePressed(this, .98f);
            Node.Add(door.Node);
        }
        for (var i = 0; i < lamps; i++)
        {
            var lamp = Kit.Icon(isLit ? ScaffoldSurfaces.LitLamp : ScaffoldSurfaces.DarkLamp).Sized(96, 92).At(new((i + .5f) / (lamps + 1), 1), Corner.Bottom, 0, -34).Node;
            _lamps.Add(lamp);
            Node.Add(lamp);
        }
        Node.Add(front);
        Dress(picture, front);
    }
}
