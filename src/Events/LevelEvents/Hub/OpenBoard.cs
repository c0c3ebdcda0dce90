namespace Events;

/// <summary>The board of the event that is on: the way in, and the player's progress and place, or else the prizes.</summary>
sealed class OpenBoard(Detour detour) : Billboard(detour, new(0xFFE28A, 0xFFAE2A), 3)
{
    const float Foot = 196;

    /// <summary>Boards count as low if their height is a smaller share of their width.</summary>
    const float Low = .6f;

    Node _host, _beside;

    public override float Share => 733;

    public Node? PrizesButton { get; private set; }
    public Node Door { get; private set; }

    /// <summary>The player wants to see the event's pass, or its race.</summary>
    public event Action? PassClicked, RaceClicked;

    protected override void Dress(Node picture, Node front)
    {
        var play = Kit.Button(Look.Green, Detour.IsJoined ? "detour_play" : Poster.Enter).Sized(420, 184).At(Corner.BottomRight, -36, 34).Inviting();
        play.Clicked += Click;
        Door = play.Node;
        picture.With(_host = Kit.Person(Detour.Event.Hosts[0], "Waving").At(Corner.BottomRight, Corner.Bottom, -156, Foot - 48));
        var foot = Kit.Surface(Surfaces.Panel(Poster.Sheet, 26, Inking.Ink, 6, shadow: false));
        (foot.Rect.AnchorMin, foot.Rect.AnchorMax) = (Corner.BottomLeft, Corner.BottomRight);
        foot.Rect.Offsets = new(27, -Foot - 27, 27, 27);
        front.With(
            Title(Poster.Title, 116).Sized(810, 150).At(Corner.TopLeft, 62, -58),
            Line(52).Sized(760, 70).At(Corner.TopLeft, 66, -196),
            foot,
            _beside = Detour.IsJoined ? Progress() : Prizes(),
            play,
            (Time = Kit.Timer(size: 54)).At(Corner.TopRight, Corner.Right, -40, -4));
    }

    /// <summary>A low board shows the upper part of the event's world, so that the sign there is below the title.</summary>
    protected override float? Above => Rect.Height < Low * Rect.Width ? Poster.AboveLow : Poster.Above;

    /// <summary>The higher the board, the larger is the host, so that he doesn't cover the landmark's name.</summary>
    protected override void OnRectSizeChanged()
    {
        _host?.Transform.LocalScale = new(Math.Clamp((Rect.Height - Foot - 40) / 776, .3f, .88f));
        _beside?.Transform.LocalScale = new(Math.Min(1, (Rect.Width - 500) / 760));
        base.OnRectSizeChanged();
    }

    Node Progress()
    {
        var (look, (earned, next)) = (Detour.Event.Pass, Detour.Pass);
        var bar = Kit.Bar(Tones.Gold, next > 0 ? (float)(earned / next) : 0, PassBar.Write(earned, next), 400, 62);
        var pass = Kit.TapArea().Sized(590, 180).At(Corner.BottomLeft).With(Kit.Icon(look.Mark, 158).At(Corner.Left),
            Kit.Text(look.Title, Letters.Outlined(44) with { Align = TextAlign.Left }).Sized(400, 56).At(Corner.TopLeft, 170, -28), bar.At(Corner.BottomLeft, 170, 30));
        pass.Clicked += () => PassClicked?.Invoke();
        pass.ShrinkWhilePressed(pass, .96f);
        var race = Kit.TapArea().Sized(170, 180).At(Corner.BottomRight).With(Kit.Icon(Icon.Trophy, 104).At(Corner.Top, 0, -16),
            Kit.Value(Detour.Place > 0 ? RaceTexts.Place(Detour.Place) : "", Letters.Outlined(46)).Sized(170, 60).At(Corner.Bottom, 0, 12));
        race.Clicked += () => RaceClicked?.Invoke();
        race.ShrinkWhilePressed(race, .94f);
        return Node.Ui("progress").Sized(762, 180).At(Corner.BottomLeft, 40, 34).With(pass, race);
    }

    /// <summary>The best prizes, and a button that shows all others.</summary>
    Node Prizes()
    {
        var all = Kit.RoundButton(Icon.Gift, 150);
        all.Clicked += ShowPrizes;
        PrizesButton = all.Node;
        return Node.Ui("prizes").Sized(760, 176).At(Corner.BottomLeft, 40, 37).With(
            Kit.Row(18, [all, .. Detour.Prizes.DistinctBy(prize => prize.ID).Take(3).Select(prize => Kit.RewardPreview(prize, 168).Node)]).Fill());
    }
}
