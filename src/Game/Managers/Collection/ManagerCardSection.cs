namespace Game;

/// <summary>Cards of one kind in rows of three, below their heading. Without cards there is no heading either.</summary>
sealed class ManagerCardSection<TCard> where TCard : ManagerUICard, new()
{
    public const int UsualColumns = 3;

    readonly Kit _kit;
    readonly Action<TCard>? _clicked;
    readonly GridLayout _grid;
    readonly List<TCard> _cards = [];
    readonly Node[] _gaps;

    public ManagerCardSection(Kit kit, string? heading, Action<TCard>? clicked = null)
    {
        (_kit, _clicked, _grid) = (kit, clicked, kit.Grid(UsualColumns, ManagerUICard.Width, ManagerUICard.Height));
        _grid.Gap = new(28);
        _grid.With(_gaps = [Gap(kit), Gap(kit), Gap(kit), Gap(kit)]);
        Node = heading is null ? kit.Column(_grid.Across()) : kit.Column(kit.SectionHeader(heading), _grid.Across());
    }

    public Node Node { get; }

    /// <summary>Wide windows have room for more.</summary>
    public int Columns { get => _grid.Columns; set => _grid.Columns = value; }

    public IEnumerable<TCard> Cards => _cards.Where(card => card.Node.ActiveSelf);

    /// <summary>The cards of the last time are used again.</summary>
    public void Show<T>(IEnumerable<T> managers, Action<TCard, T> fill)
    {
        var count = 0;
        foreach (var manager in managers)
            fill(count++ < _cards.Count ? _cards[count - 1] : Add(), manager);
        for (var i = 0; i < _cards.Count; i++)
            _cards[i].Node.ActiveSelf = i < count;
        for (var i = 0; i < _gaps.Length; i++)
        {
            _gaps[i].ActiveSelf = count % Columns > 0 && count % Columns + i < Columns;
            _gaps[i].MoveToFront();
        }
        Node.ActiveSelf = count > 0;
    }

    /// <summary>An empty pocket of the album, where the last row isn't full.</summary>
    static Node Gap(Kit kit)
    {
        var icon = kit.Icon(Icon.Cards, 170);
        icon.Alpha = .16f;
        return kit.Surface(Surfaces.Card(new(0xF3DCAE, 0xF6E2B8), Surfaces.CardLine, 44)).With(icon);
    }

    TCard Add()
    {
        var card = _kit.ManagerCard<TCard>();
        card.Clicked += () => _clicked?.Invoke(card);
        _cards.Add(card);
        _grid.With(card);
        return card;
    }
}
