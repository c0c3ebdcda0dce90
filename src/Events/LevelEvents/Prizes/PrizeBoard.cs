namespace Events;

/// <summary>The event's billboard from close by: its world, who runs it, and how long it is there. Before it opens, the poster isn't finished.</summary>
sealed class PrizeBoard(bool isOpen) : Component
{
    static readonly Tones Lit = new(0xFFE28A, 0xFFAE2A), Dark = new(0x8C9CD0, 0x4C5C96);

    Node _photo, _person;

    /// <param name="left">Until it ends, or begins.</param>
    public static PrizeBoard Make(Kit kit, EventPrizes prizes, TimeSpan left)
    {
        var board = Kit.Make("billboard", new PrizeBoard(prizes.IsOpen));
        board.Build(kit, prizes.Detour.Event, left);
        return board;
    }

    protected override void OnEnable() => OnRectSizeChanged();

    /// <summary>A higher board has larger people. A wide one shows the upper part of its world, whose own sign is below the title then.</summary>
    protected override void OnRectSizeChanged()
    {
        _person?.Transform.LocalScale = new(Math.Clamp(Rect.Height * (isOpen ? .9f : 1.3f) / 684, .3f, isOpen ? 1.3f : 2));
        _photo?.Fill(new(0, 0, 0, Math.Min(0, (Rect.Height - Rect.Width) * .75f)));
    }

    void Build(Kit kit, LevelEvent one, TimeSpan left)
    {
        var (poster, time) = (one.Poster, kit.Timer(size: 58));
        time.Text = (isOpen ? "prizes_ends" : "detour_opens").Localized(left.FormatTimeEV4Max2());
        var picture = Node.Ui("picture").Fill(new(ScaffoldSurfaces.FrameWidth * .7f));
        picture.Add(new Mask());
        picture.With(_photo = poster.View(kit));
        if (isOpen)
            _person = kit.Person(one.Hosts[0], "Explain").At(Corner.BottomRight, Corner.Bottom, -270, -44);
        else
        {
            var planks = kit.Surface(ScaffoldSurfaces.Planks);
            (planks.Rect.AnchorMin, planks.Rect.AnchorMax) = (new(.68f, 0), Corner.TopRight);
            picture.With(planks);
            _person = BillPoster.At(kit, .84f);
        }
        picture.With(_person);
        Node.With(picture, kit.Surface(ScaffoldSurfaces.Frame(isOpen ? Lit : Dark)).Fill(),
            kit.Text(poster.Title, Letters.Title(124, poster.Dark) with { Align = TextAlign.Left }).Sized(780, 160).At(Corner.TopLeft, 60, -46),
            kit.Text("prizes_text", Letters.Outlined(52, poster.Dark) with { Align = TextAlign.Left }).Sized(760, 70).At(Corner.TopLeft, 66, -192),
            time.At(Corner.BottomLeft, 60, 56));
        for (var i = 0; i < 3; i++)
            Node.With(kit.Icon(isOpen ? ScaffoldSurfaces.LitLamp : ScaffoldSurfaces.DarkLamp).Sized(96, 92).At(new((i + .5f) / 4, 1), Corner.Bottom, 0, -34));
    }
}
