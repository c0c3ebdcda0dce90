using System.Numerics;
using Engine;

namespace Game;

partial class GameScreen
{
    Group _content;

    /// <summary>Between what the player owns and the buttons at the sides.</summary>
    protected abstract Node Top(Kit kit);

    protected override Node Build(Kit kit)
    {
        var screen = Node.Ui("content").Fill();
        screen.Add(_content = new());
        return screen.With(
            kit.Balance(RewardId.Money, canBuy: false).At(Corner.TopLeft, 40, -29),
            kit.Balance(RewardId.CurrencyGem, canBuy: false, width: 315).At(Corner.TopLeft, 491, -29),
            Top(kit),
            Column(kit, GameScreenScrollData.Left, Corner.TopLeft, 27),
            Column(kit, GameScreenScrollData.Right, Corner.TopRight, -27),
            BottomBar(kit));
    }

    Node Column(Kit kit, GameScreenScrollData data, Vector2 corner, float x)
    {
        var column = kit.Column(51).At(corner, x, -340);
        column.Node.Add(new SizeFitter());
        foreach (var button in _sideButtons.Where(button => data.Contains(button.Type)).OrderBy(button => data.PlaceOf(button.Type)))
            column.With(button.Build(kit).Lockable());
        return column;
    }

    BottomBar BottomBar(Kit kit)
    {
        var tabs = _bottomTabs.OrderBy(tab => tab.Place).Select(tab => (tab.Place, Tab: tab.Build(kit).Lockable())).ToArray();
        return kit.BottomBar(_mainButton?.Build(kit).Lockable(),
            [.. from tab in tabs where tab.Place < BottomPlace.Upgrades select tab.Tab],
            [.. from tab in tabs where tab.Place >= BottomPlace.Upgrades select tab.Tab]);
    }
}
