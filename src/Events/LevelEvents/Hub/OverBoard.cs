namespace Events;

/// <summary>The board of an event that is over and owes the player something, with his place and his prizes.</summary>
sealed class OverBoard(Detour detour) : Billboard(detour, new(0xFFAE9A, 0xE0624A), 2)
{
    Node _prizes;

    public override float Share => 453;

    /// <summary>The part of the event's world in which the landmark's name isn't right below the title.</summary>
    protected override float? Above => Poster.AboveFlat;

    protected override void Dress(Node picture, Node front)
    {
        var claim = Kit.Button(Look.Orange, "claim").Sized(360, 168).At(Corner.BottomRight, -48, 46).Inviting();
        claim.Clicked += Click;
        picture.With(Host(Detour.Event.Hosts[0], "Spectate", .62f).At(Corner.BottomLeft, Corner.Bottom, 170, -40));
        front.With(
            (Detour.Place > 0 ? Title("race_result", 104, RaceTexts.Place(Detour.Place).InCapitals()) : Title("announce_over", 96)).Sized(850, 130).At(Corner.TopLeft, 346, -52),
            _prizes = Kit.Row(14, [.. Detour.Prizes.DistinctBy(prize => prize.ID).Take(3).Select(prize => Kit.RewardPreview(prize, 150).Node)]).Sized(490, 160).Node,
            claim.With(Kit.Badge("!").At(Corner.TopRight, Corner.Center, -18, -14)),
            Kit.Tag(Poster.Title.Localized(), TagLook.Navy, 46, 78).At(Corner.TopRight, Corner.Right, -40, -4));
    }

    /// <summary>On a narrow board, the prizes stand before the host, to leave the button its place.</summary>
    protected override void OnRectSizeChanged()
    {
        _prizes?.At(Corner.BottomLeft, Math.Min(330, Rect.Width - 900), 46);
        base.OnRectSizeChanged();
    }
}

/// <summary>The board of an event whose places are still being counted.</summary>
sealed class CountingBoard(Detour detour) : Billboard(detour, new(0xFFAE9A, 0xE0624A), 2)
{
    public override float Share => 453;
    protected override float? Above => Poster.AboveFlat;

    protected override void Dress(Node picture, Node front)
    {
        picture.With(Host(Detour.Event.Hosts[0], "Thinking", .62f).At(Corner.BottomRight, Corner.Bottom, -200, -40));
        front.With(
            Title("race_counting", 100).Sized(800, 130).At(Corner.TopLeft, 62, -58),
            Kit.Icon(Icon.Hourglass, 150).At(Corner.BottomLeft, 62, 50),
            Kit.Tag(Poster.Title.Localized(), TagLook.Navy, 46, 78).At(Corner.TopRight, Corner.Right, -40, -4));
    }
}
