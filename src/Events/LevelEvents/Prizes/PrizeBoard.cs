namespace Events;

/// <summary>The event's billboard from close by: its world, its hosts, and the time left. Before the event opens, the poster is half-pasted.</summary>
sealed class PrizeBoard(Detour detour) : Billboard(detour, detour.State == DetourState.Next ? new(0x8C9CD0, 0x4C5C96) : new(0xFFE28A, 0xFFAE2A), 3, detour.State != DetourState.Next)
{
    /// <summary>How wide the remaining time is in languages that need much room for it.</summary>
    const float LongTime = 900;

    Node _person;
    Label _title, _line;

    public override float Share => 1;

    protected override bool IsDoor => false;

    /// <summary>From this close, even a dark photograph can be read.</summary>
    protected override bool IsReadable => true;

    bool IsComing => Detour.State == DetourState.Next;

    public static PrizeBoard Of(Detour detour) => Hang(new PrizeBoard(detour));

    public override void ShowTime(TimeSpan left) => Time!.Text = Detour.State switch
    {
        DetourState.Open => "prizes_ends".Localized(left.FormatTimeEV4Max2()),
        DetourState.Next => "detour_opens".Localized(left.FormatTimeEV4Max2()),
        _ => "announce_over".Localized(),
    };

    protected override void Dress(Node picture, Node front)
    {
        if (IsComing)
            _person = HalfPasted(picture);
        else
            picture.With(_person = Kit.Person(Detour.Event.Hosts[0], "Explain").At(Corner.BottomRight, Corner.Bottom, -270, -44));
        front.With(
            _title = Title(Poster.Title, 124).At(Corner.TopLeft, 60, -46),
            _line = Kit.Text("prizes_text", Letters.Outlined(52, Poster.Dark) with { Align = TextAlign.Left }).At(Corner.TopLeft, 66, -192),
            (Time = Kit.Timer(size: 58)).At(Corner.BottomLeft, 60, 56));
    }

    /// <summary>A flat board shows the upper part of the event's world, so that the sign there is below the title.</summary>
    protected override float? Above => Poster.AboveFlat;

    /// <summary>The higher the board, the larger are the people. The words stay within its frame.</summary>
    protected override void OnRectSizeChanged()
    {
        _person?.Transform.LocalScale = new(Math.Clamp(Rect.Height * (IsComing ? 1.3f : .9f) / 684, .3f, IsComing ? 2 : 1.3f));
        _title?.Sized(Math.Min(IsComing ? 720 : 780, Rect.Width - 110), 160);
        _line?.Sized(Math.Min(760, Rect.Width - 110), 70);
        Time?.Transform.LocalScale = new(Math.Min(1, (Rect.Width - 110) / LongTime));
        base.OnRectSizeChanged();
    }
}
