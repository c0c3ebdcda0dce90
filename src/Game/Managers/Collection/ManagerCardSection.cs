using Engine;

namespace Game;

/// <summary>Cards of one kind in rows of three, below their heading. Without cards there is no heading either.</summary>
sealed class ManagerCardSection<TCard> where TCard : ManagerUICard, new()
{
    readonly Kit _kit;
    readonly Action<TCard>? _clicked;
    readonly GridLayout _grid;
    readonly List<TCard> _cards = [];

    public ManagerCardSection(Kit kit, string? heading, Action<TCard>? clicked = null)
    {
        (_kit, _clicked, _grid) = (kit, clicked, kit.Grid(3, ManagerUICard.Width, ManagerUICard.Height));
        (_grid.CentersLastRow, _grid.Align, _grid.Gap) = (false, Corner.TopLeft, new(28));
        Node = heading is null ? kit.Column(_grid.Across()) : kit.Column(kit.SectionHeader(heading), _grid.Across());
    }

    public Node Node { get; }
    public IEnumerable<TCard> Cards => _cards.Where(card => card.Node.ActiveSelf);

    /// <summary>The cards of the last time are used again.</summary>
    public void Show<T>(IEnumerable<T> managers, Action<TCard, T> fill)
    {
        var count = 0;
        foreach (var manager in managers)
            fill(count++ < _cards.Count ? _cards[count - 1] : Add(), manager);
        for (var i = 0; i < _cards.Count; i++)
            _cards[i].Node.ActiveSelf = i < count;
        Node.ActiveSelf = count > 0;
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
