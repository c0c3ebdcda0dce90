namespace Events;

/// <summary>The foot of a page: the main button between two tabs. In a landscape window, it stands at the left edge.</summary>
sealed class GameFoot(Kit kit, BottomTab left, KitButton main, BottomTab right) : Component, ITurningBar
{
    readonly BottomBar _bar = kit.BottomBar(null, [left], [right]);
    readonly Image _side = SideBar.Make(kit);
    (Node Left, Node Right) _places;

    bool ITurningBar.Stands => _side.Node.ActiveSelf;

    /// <summary>The tab whose page is open.</summary>
    public BottomTab? Open { set => _bar.Open = value; }

    protected override void OnCreate()
    {
        _places = (left.Node.Parent!, right.Node.Parent!);
        Node.Add(_bar.Node, _side.Node, main.Node);
    }

    /// <param name="stand">Places the rest of the page in a portrait window.</param>
    /// <param name="lie">Places the rest of the page in a landscape window.</param>
    public void Arrange(PageShape shape, Action<PageShape> stand, Action<PageShape> lie)
    {
        (_bar.Node.ActiveSelf, _side.Node.ActiveSelf) = (!shape.Lies, shape.Lies);
        if (shape.Lies)
            SideBar.Take(_side, left, right, main);
        else
        {
            _places.Left.With(left.Fill());
            _places.Right.With(right.Fill());
            main.Sized(400, 231).At(Corner.Bottom, 0, 48);
        }
        (shape.Lies ? lie : stand)(shape);
    }
}
