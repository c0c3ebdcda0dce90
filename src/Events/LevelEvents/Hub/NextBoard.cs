namespace Events;

/// <summary>The board of the event that comes next: a half-pasted poster, with some of the prizes.</summary>
sealed class NextBoard(Detour detour) : Billboard(detour, new(0x8C9CD0, 0x4C5C96), 1, isLit: false)
{
    const float Words = 224, Foot = 36, PrizeSize = 150;

    Node _prizes;

    public override float Share => 390;

    public override void ShowTime(TimeSpan left) => Time!.Text = "detour_opens".Localized(left.FormatTimeEV4Max2());

    protected override void Dress(Node picture, Node front)
    {
        picture.With(Shade(.2f));
        HalfPasted(picture);
        front.With(
            Title(Poster.Title, 100).Sized(710, 130).At(Corner.TopLeft, 62, -42),
            Line(48).Sized(710, 64).At(Corner.TopLeft, 66, -156),
            _prizes = Kit.Row(14, [.. Detour.Prizes.DistinctBy(prize => prize.ID).Take(3).Select(prize => Kit.RewardPreview(prize, PrizeSize).Node)])
                .Sized(3 * PrizeSize + 28, PrizeSize).At(Corner.BottomLeft, 62, Foot).Node,
            (Time = Kit.Timer(size: 48)).At(Corner.TopRight, Corner.Right, -40, -4));
    }

    protected override void OnEnable() => OnRectSizeChanged();

    /// <summary>On a low board, the prizes are hidden, since they would be too small to be recognised.</summary>
    protected override void OnRectSizeChanged() => _prizes?.Transform.LocalScale = new(Rect.Height - Words - Foot is var room and >= 110 ? Math.Min(1, room / PrizeSize) : 0);
}

/// <summary>The board of an event that comes later: small and dark, with its name and its time.</summary>
sealed class LaterBoard(Detour detour) : Billboard(detour, detour.Event.Poster.Sheet, 2, isLit: false)
{
    public override float Share => 370;

    protected override void Dress(Node picture, Node front)
    {
        picture.With(Shade(.36f));
        var title = Kit.Text(Poster.Title, Letters.Title(64, Poster.Dark) with { Wrap = true, LineHeight = 1 });
        (title.Rect.AnchorMin, title.Rect.AnchorMax) = (Corner.TopLeft, Corner.TopRight);
        title.Rect.Offsets = new(34, 40, 34, -184);
        front.With(title, (Time = Kit.Timer(size: 48)).At(Corner.Bottom, 0, 46));
    }
}
