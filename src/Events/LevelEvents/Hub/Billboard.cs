namespace Events;

/// <summary>A photograph of an event's world in a frame with lamps, and on it what the player should know. How large and how lit it is tells the rest.</summary>
abstract class Billboard(Detour detour, Tones frame, int lamps, bool isLit = true) : Component
{
    readonly List<Node> _lamps = [];
    Node _photo;

    public Detour Detour => detour;

    /// <summary>The share of the scaffold's height that it asks for.</summary>
    public abstract float Share { get; }

    /// <summary>The player wants to do what the board offers, or to know all that its event pays.</summary>
    public event Action? Clicked, PrizesClicked;

    protected static Kit Kit { get; } = new();
    protected EventPoster Poster => detour.Event.Poster;

    /// <summary>All of it is a door to the event's prizes.</summary>
    protected virtual bool IsDoor => true;

    /// <summary>In the dark nobody reads what is written in the photograph, and the title stands there.</summary>
    protected virtual bool IsReadable => isLit;

    /// <summary>Where it shows only a part of its world: the share of the rest that is above that part.</summary>
    protected virtual float? Above => null;

    /// <summary>None on a board that says it otherwise.</summary>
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

    /// <summary>The lamps go on, and the board swings once on its hooks.</summary>
    public void Arrive(float delay)
    {
        this.TurnTo(default, .7f).From(new(0, 0, 2.2f)).Ease(Ease.OutBackBy(4)).Unscaled().Delay(delay);
        foreach (var lamp in _lamps)
            lamp.PunchScale(.3f, .4f, 3).Unscaled().Delay(delay + .1f);
    }

    protected abstract void Dress(Node picture, Node front);

    protected void Click() => Clicked?.Invoke();
    protected void ShowPrizes() => PrizesClicked?.Invoke();

    /// <summary>Its poster isn't finished yet.</summary>
    /// <returns>The man who pastes it.</returns>
    protected static Node HalfPasted(Node picture)
    {
        var (planks, man) = (Kit.Surface(ScaffoldSurfaces.Planks), BillPoster.At(Kit, .84f));
        (planks.Rect.AnchorMin, planks.Rect.AnchorMax) = (new(.68f, 0), Corner.TopRight);
        picture.With(planks, man);
        return man;
    }

    /// <summary>Stands behind the lower edge of the photograph.</summary>
    protected static Node Host(PersonLook who, string gesture, float scale)
    {
        var host = Kit.Person(who, gesture);
        host.Transform.LocalScale = new(scale);
        return host;
    }

    /// <summary>The longer one has to wait, the darker it is.</summary>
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
        Node.Add(front);
        for (var i = 0; i < lamps; i++)
        {
            var lamp = Kit.Icon(isLit ? ScaffoldSurfaces.LitLamp : ScaffoldSurfaces.DarkLamp).Sized(96, 92).At(new((i + .5f) / (lamps + 1), 1), Corner.Bottom, 0, -34).Node;
            _lamps.Add(lamp);
            Node.Add(lamp);
        }
        Dress(picture, front);
    }
}
