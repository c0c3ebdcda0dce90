namespace Game;

/// <summary>A button with a face that sinks onto its lip.</summary>
public sealed class KitButton : Button
{
    /// <summary>The size of a price as a share of the button's width. Any price fits beside its icon then, and the prices of a column all have one size.</summary>
    const float PriceShare = .17f;

    /// <summary>After so many ignored taps, the player is told why nothing happens.</summary>
    const int MostEarlyTaps = 3;

    Look _look;
    Scope? _level;
    int _earlyTaps;

    /// <summary>The look of the button while it can be clicked. Otherwise it is grey.</summary>
    public Look Look
    {
        get => _look;
        set
        {
            _look = value;
            if (IsRunning)
                Refresh();
        }
    }

    /// <summary>The price is red: the player can't pay it.</summary>
    public bool IsTooDear
    {
        get;
        set
        {
            field = value;
            if (IsRunning)
                Refresh();
        }
    }

    /// <summary>The first line of the button: a key, or the text itself.</summary>
    public string Text
    {
        get => Face.All<Label>().First().Text;
        set => Face.All<Label>().First().SetText(value);
    }

    /// <summary>The price in gems; null when a click takes no gems.</summary>
    public Amount? Gems => Face.All<Amount>(includeInactive: false).FirstOrDefault(amount => amount.Icon == Icon.Gem);

    /// <summary>Whether a click asks for real money. A player who taps on from before never means that.</summary>
    public bool TakesMoney { get; set; }

    /// <summary>Whether a click costs nothing: neither money nor any currency nor a commercial.</summary>
    internal bool TakesNothing => !Face.All<Amount>(includeInactive: false).Any(price => price.Picture.Node.ActiveSelf) && !TakesMoney;

    /// <summary>False while the button waits, shrunk to nothing, until its window lets it appear.</summary>
    internal bool IsThere => Rect.LocalScale != default;

    /// <summary>Whether this is the main button of its window. Buttons for other choices have other colours.</summary>
    internal bool IsMain => Look == Look.Green || Look == Look.Orange;

    Node Face => field ??= Node.Find("face")!;
    float Lip => Math.Clamp(Rect.Height * .1f, 9, 22);

    void Construct(Scope level) => _level = level;

    protected override void OnCreate()
    {
        Pressed += () => Sink(Lip * .75f, .06f, Ease.OutQuad);
        Released += () => Sink(0, .18f, Ease.OutBack);
        InteractableChanged += _ => Refresh();
    }

    protected override void OnEnable()
    {
        _earlyTaps = 0;
        Refresh();
    }

    protected override void OnRectSizeChanged() => Refresh();

    protected override void OnDisable() => Runtime.Current.Tweens.Complete(Face.Transform);

    /// <summary>
    /// Ignores a tap that came so soon after the price appeared that the player can't have meant it. The price hops instead, so that he sees what the next
    /// tap will cost.
    /// </summary>
    protected override bool Takes(Pointer finger)
    {
        var gems = TakesMoney ? null : Gems;
        if (gems is not null ? finger.IsMeantFor(gems.ShownAt) : !(TakesMoney && finger.IsHurried))
        {
            _earlyTaps = 0;
            return true;
        }
        (gems?.Node ?? Face.Children[0]).PunchScale(.22f, .3f, 4).Unscaled();
        if (++_earlyTaps == MostEarlyTaps)
            _level?.Find<TipController>()?.ShowTip("price_unread", Rect);
        return false;
    }

    void Refresh()
    {
        var look = Interactable ? _look : Look.Disabled;
        var height = Rect.Height;
        var radius = Math.Min(57, height * .31f);
        Node.Require<Image>().Sprite = Surfaces.ButtonBase(look, radius);
        Face.Require<Image>().Sprite = Surfaces.ButtonFace(look, radius);
        Face.Rect.Stretch(new(0, 0, 0, Lip));

        var lines = Face.Children.Count;
        var side = height * (Face.All<Amount>().Any() ? .11f : .14f);
        Face.Require<ColumnLayout>().Padding = new(side, lines > 1 ? height * .07f : 0, side, 0);
        var letters = lines > 1 ? height * .3f : Math.Clamp(height * .39f, Math.Min(50, height * .52f), 80);
        foreach (var amount in Face.All<Amount>())
            amount.Size = Math.Min(letters, Rect.Width * PriceShare);
        foreach (var label in Face.All<Label>())
            label.Style = Letters.Outlined(letters, look.Text);
        if (IsTooDear)
            foreach (var price in Face.All<Amount>())
                price.Label.Style = price.Label.Style with { Color = Color.Hex(Letters.TooDear) };
    }

    void Sink(float depth, float duration, Ease ease)
    {
        if (!Interactable)
            return;
        Runtime.Current.Tweens.Kill(Face.Transform);
        Face.SlideYTo(Lip / 2 - depth, duration).Ease(ease).Unscaled();
    }
}
