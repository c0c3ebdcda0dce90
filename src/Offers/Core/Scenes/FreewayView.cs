using System.Numerics;

namespace Offers;

/// <summary>
/// A highway with a chain of steps beside it. The next one stands right above the road, others lie ahead, and each leaves a sticker on
/// the suitcase in the car.
/// </summary>
sealed class FreewayView
{
    public const int Stickers = 5, MostSteps = 6;

    /// <summary>Metres of land that are seen between the lower and the upper edge.</summary>
    const float Metres = 26 * Shared.Poster.Height / Shared.Poster.Width;

    /// <summary>
    /// Where signs stand, from the player to the horizon, measured from the middle of the upper edge: ahead of him in a window that stands, and
    /// at both sides of the road in one that lies.
    /// </summary>
    static readonly (Vector2 Middle, float Width)[]
        Ahead = [(new(92, -1404), 736), (new(-385, -972), 470), (new(418, -807), 404), (new(-429, -631), 350), (new(81, -546), 336)],
        Aside = [(new(524, -862), 736), (new(-1085, -741), 490), (new(1105, -566), 463), (new(-660, -500), 396), (new(700, -365), 366), (new(-270, -448), 346)];

    readonly Kit _kit;
    readonly Node _signs = Node.Ui("signs").Fill(), _car = Node.Ui("car").Sized(490, 500), _hitchhiker;
    readonly Label _hint;
    readonly Bar _bar;
    readonly RowLayout _loot;
    readonly ModelView _road;
    readonly Image _shade;
    (Vector2 Middle, float Width)[] _places = Ahead;
    Action? _showAgain;
    Node? _next;

    /// <param name="timer">Its place is the upper left corner.</param>
    public FreewayView(Kit kit, Node timer)
    {
        _kit = kit;
        Dock = kit.Surface(Surfaces.Dock()).Sized(Shared.Poster.Width, 196).At(Corner.Bottom).With(
            // In a taller window, one sees what is below the dock.
            kit.Surface(Surfaces.Dock()).Sized(Shared.Poster.Width, 196 + Shared.Poster.Reach).At(Corner.Top),
            (_hint = kit.Text("", Letters.Outlined(40) with { Align = TextAlign.Left })).Sized(800, 54).At(Corner.TopLeft, 52, -26),
            (_bar = kit.Bar(Tones.Gold, width: 800, height: 76)).At(Corner.TopLeft, 48, -92),
            (_loot = kit.Row(16)).Sized(400, 168).At(Corner.TopRight, -24, 6));
        Poster = kit.Poster(new("freeway_title", "freeway_joke", 0x4A1A6E, Aside: 44) { Style = Letters.Title(132, 0x4A1A6E) }, FreewayRoad.Sunset,
            (_road = FreewayRoad.Drive(kit, Shared.Poster.Width, Shared.Poster.Height)).Fill(), _hitchhiker = Hitchhiker.Wait(kit).At(Corner.BottomLeft, 60, -50), _signs,
            (_shade = kit.Shade(560, 190, .75f)).At(Corner.Bottom, Corner.Center, 44, 240), _car.At(Corner.Bottom, 30, 172), Dock, timer.At(Corner.TopLeft, 44, -44));
        Poster.Arrange = Arrange;
    }

    public Poster Poster { get; }

    /// <summary>Lies at the bottom, and says how full the suitcase is.</summary>
    public Image Dock { get; }

    /// <summary>Takes the next step.</summary>
    public Node? Next => _next?.All<KitButton>().FirstOrDefault()?.Node;

    /// <summary>All that belongs to the next step.</summary>
    public Node? NextSign => _next?.Find(FreewaySigns.Whole);

    /// <param name="ahead">The steps still to come, beginning with the one that can be taken.</param>
    /// <param name="done">How many were taken before.</param>
    /// <param name="drives">One was just taken: its sign passes overhead, and the others come closer.</param>
    public void Show(IReadOnlyList<RoadStep> ahead, int done, int stickers, IEnumerable<Reward> inSuitcase, bool drives)
    {
        _showAgain = () => Show(ahead, done, stickers, inSuitcase, drives: false);
        var passing = drives ? _next : null;
        if (passing is not null)
            passing.SetParent(null);
        _signs.DestroyChildren();
        _next = null;
        for (var i = Math.Min(_places.Length, ahead.Count) - 1; i >= 0; i--)
        {
            var (step, number) = (ahead[i], done + i + 1);
            var sign = i > 0 ? FreewaySigns.Distant(_kit, step.Goods, step.Toll, number, _places[i].Width) : _next = FreewaySigns.Next(_kit, step.Goods, step.Toll is not null, number, step.Price);
            _signs.Add(sign.At(Corner.Top, Corner.Center, _places[i].Middle.X, _places[i].Middle.Y));
            if (drives)
                Approach(sign, i);
        }
        if (passing is not null)
            Pass(passing);

        _car.DestroyChildren();
        _car.Add(FreewayRoad.HomeCar(_kit, stickers).Fill());
        if (drives)
            _car.Rect.PunchScale(.06f, .4f, 3).Unscaled();
        var left = Stickers - stickers;
        _hint.SetText(left == 0 ? "freeway_full" : "freeway_left", left);
        (_bar.Value, _bar.Text) = (stickers / (float)Stickers, $"{stickers}/{Stickers}");
        _loot.Holding([.. _kit.RewardPreviews([.. inSuitcase], 168, 400, 16).Select(reward => reward.Node)]);
    }

    /// <summary>In a window that lies, signs stand at both sides of the road, and the suitcase has a corner.</summary>
    void Arrange(PageShape shape)
    {
        var lies = shape.Lies;
        _road.Look(new(lies ? 4.3f : 0, 2.2f, -26), Metres);
        _hitchhiker.ActiveSelf = lies;
        Dock.At(lies ? Corner.BottomRight : Corner.Bottom);
        var (x, y) = lies ? (-274, -20) : (30, 172);
        _car.At(Corner.Bottom, x, y);
        _shade.At(Corner.Bottom, Corner.Center, x + 14, y + 68);
        var places = lies ? Aside : Ahead;
        if (places == _places)
            return;
        _places = places;
        _showAgain?.Invoke();
    }

    /// <summary>Each sign comes from the place behind its own; the last rises at the horizon.</summary>
    void Approach(Node sign, int place)
    {
        var (from, size) = place + 1 < _places.Length ? (_places[place + 1].Middle, _places[place + 1].Width / _places[place].Width) : (_places[place].Middle - new Vector2(0, 60), 0);
        new Sequence(sign.Rect).Unscaled()
            .Join(sign.Rect.SlideTo(_places[place].Middle, .45f).From(from).Ease(Ease.OutCubic))
            .Join(sign.Rect.ScaleTo(1, .45f).From(new(Math.Max(size, .01f))).Ease(Ease.OutCubic));
    }

    void Pass(Node sign)
    {
        _signs.Add(sign);
        var group = sign.GetOrAdd<Group>();
        group.Interactable = false;
        new Sequence(sign.Rect).Unscaled()
            .Join(sign.Rect.SlideYTo(-200, .4f).Ease(Ease.InQuad))
            .Join(sign.Rect.ScaleTo(2.2f, .4f).Ease(Ease.InQuad))
            .Join(group.FadeTo(0, .4f).Ease(Ease.InQuad))
            .OnKill(sign.Destroy);
    }
}

/// <param name="Toll">The price. None: the step is free.</param>
/// <param name="Price">Makes its button, given the places from which the goods fly.</param>
sealed record RoadStep(IReadOnlyList<Reward> Goods, string? Toll, Func<Node[], Node> Price);
