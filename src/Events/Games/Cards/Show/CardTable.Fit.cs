namespace Events;

// Fits the table into windows of any shape.
partial class CardTable
{
    /// <summary>In a landscape window: the size of the room, and the height of the table.</summary>
    const float LyingRoom = .82f, LyingTable = 760;

    PageShape _shape;

    /// <summary>All that is in front of the room. <see cref="Arrange"/> places its parts.</summary>
    public Node Front => _whole;

    public void Arrange(PageShape shape)
    {
        _shape = shape;
        var (lies, near) = (shape.Lies, shape.Near);
        _stage.Fit(lies ? near * LyingRoom : 1, lies ? LyingTable * near : 1188);
        _felt.At(Corner.Bottom, Corner.Center, 0, lies ? 570 : 937);
        _rule.Node.ActiveSelf = !lies;
        _rail.Sized(Math.Max(1320, shape.Size.X), 330).At(Corner.Bottom, 0, lies ? -50 : 0);
        // In a narrow window, what stands in the middle makes room for the clock, and for the deck's number beside it.
        var middle = shape.Size.X < 2200 ? 76 : 0;
        Rounds.At(Corner.Top, Corner.Center, middle, -84);
        Tokens.At(Corner.Top, Corner.Center, middle, -75);
        if (lies)
            _number.At(Corner.TopLeft, 340, -44);
        else
            _number.At(Corner.Top, middle, -176);
        _wares.At(Corner.Center, 0, lies ? 110 : 0).Transform.LocalScale = new(lies ? .9f : 1);
        _bubble.At(Corner.Bottom, Corner.Center, lies ? 500 : 434, lies ? 1302 : 2011);
        if (_wares.All<DeckMenu>().FirstOrDefault() is { } menu)
            FitMenu(menu);
        PlaceButtons();
    }

    /// <summary>Puts the buttons below the bank, or at both sides of it in a landscape window. A single button is in the middle.</summary>
    void PlaceButtons()
    {
        const float leave = 430, gap = 40;
        var lies = _shape.Lies;
        var (go, height, foot) = lies ? (560, 176, 22) : (730, 200, 40);
        var share = lies ? Math.Min(1, (_shape.Size.X - leave - go - 2 * gap - 60) / Bank.Width) : 1;
        var (bank, aside) = lies ? (Bank.Width * share, (leave - go) / 2f) : (0, 0);
        var right = aside + bank / 2 + gap + go / 2f;
        _bank.Transform.LocalScale = new(share);
        _bank.At(Corner.Bottom, aside, lies ? 26 : 318);
        _hint.Sized(lies ? go : 1100, 100).At(Corner.Bottom, Corner.Center, lies ? right : 0, lies ? 110 : 118);
        Start.Sized(go, height).At(Corner.Bottom, 0, foot);
        foreach (var small in new[] { Leave, Sure })
            small.Sized(leave, height - 10).At(Corner.Bottom, lies ? aside - bank / 2 - gap - leave / 2 : -385, foot + 4);
        var isAlone = !Leave.Node.ActiveSelf && !Sure.Node.ActiveSelf;
        foreach (var large in new[] { Go, Stay, Refuse })
            large.Sized(go, height).At(Corner.Bottom, lies && !IsResting ? right : isAlone ? 0 : 235, foot);
    }
}
