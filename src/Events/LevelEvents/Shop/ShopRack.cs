namespace Events;

/// <summary>The boxes in which the goods of an event's shop stand. The goods are drawn over them, at the same places.</summary>
/// <param name="lies">Whether the boxes belong to landscape windows, or to portrait ones. In the others, they are hidden.</param>
/// <param name="boxes">The outlines of the boxes in canvas units, from the middle of the rack.</param>
sealed class ShopRack(LevelEvent live, bool lies, params IReadOnlyList<ShopBox> boxes) : Component
{
    /// <summary>Canvas units of a metre.</summary>
    const float Metre = 132;

    const float Distance = 22, Bar = .19f;

    /// <summary>The seller's pose on the edge of the first box.</summary>
    static readonly Clip Sitting = Actor.Play("offer", 1, false, _ => new()
    {
        Body = new(0, -.16f, 0), Chest = new(-4, 0, 5), Head = new(2, 10, 6), LeftHand = new(.34f, .42f, .16f), RightHand = new(-.2f, .03f, .27f),
        LeftFist = (0, 0), RightFist = (.3f, .3f), Elbows = (.3f, .2f), LeftFoot = new(.02f, 0, .22f), RightFoot = new(.02f, .03f, .26f),
    });

    readonly ShopPlace _place = live.Shop;

    ModelView? _view;

    /// <summary>The host who sits in the first box.</summary>
    public PersonLook? Seller { get; init; }

    /// <summary>Whether the boxes hang on ropes.</summary>
    public bool Hangs { get; init; }

    protected override void OnEnable()
    {
        Runtime.Current.Screen.SizeChanged += Fit;
        Fit();
    }

    protected override void OnDisable() => Runtime.Current.Screen.SizeChanged -= Fit;

    void Fit()
    {
        var shows = Lying.IsNow == lies;
        if (shows && _view is null)
        {
            Node.Add(_view = Kit.Make("boxes", new ModelView(Build()) { Pitch = 0, Detail = 1.5f, LargestDetailed = 1536, Lighting = _place.Light with { Lamps = [.. Bulbs()] } }).Fill());
            Node.Add(new LampsOnStage(_view));
        }
        _view?.Node.ActiveSelf = shows;
        _view?.Open(Rect.Size / Metre, Distance);
    }

    IEnumerable<ShopBox> Metres => boxes.Select(box => new ShopBox(box.Number, box.Left / Metre + Bar, box.Bottom / Metre + Bar, box.Width / Metre - 2 * Bar, box.Height / Metre - 2 * Bar));

    /// <summary>One lamp in each box, unless the shop has enough light without them.</summary>
    IEnumerable<NearLamp> Bulbs() => _place.Bulb is { } tone ? Metres.Select(box => new NearLamp(new(box.Middle, box.Top - .5f, -.7f), Math.Max(2.7f, box.Width * .6f), tone)) : [];

    Node Build()
    {
        var rack = Stages.Model($"{live.Id} rack {lies} {boxes.Count}", mesh =>
        {
            foreach (var box in Metres)
            {
                _place.Box(mesh, box);
                foreach (var x in Hangs ? new[] { box.Left, box.Right } : [])
                    mesh.Tube([new(x, box.Top, 0), new(x * .8f, box.Top + 6, 0)], .05f, 0x2A2436);
            }
        }).Placed();
        if (Seller is { } look)
        {
            var (box, seller) = (Metres.First(), new Node(look.Name) { new Figure(look, fine: true).Build(), new FaceEmotionController() });
            Sitting.Freeze(seller, 0);
            seller.Require<FaceEmotionController>().SetEmotionImmediate(look.Mood.Id);
            rack.Add(seller.Placed(box.Left + 1.15f, box.Bottom - .66f, -.15f, 168, 1.9f));
        }
        return rack;
    }
}
