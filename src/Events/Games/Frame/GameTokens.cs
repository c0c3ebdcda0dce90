namespace Events;

public static partial class GameParts
{
    /// <summary>
    /// Shows how many of a game's tokens the player has. The plus does nothing by itself: each game listens to it, and offers its own ways to more.
    /// </summary>
    public static CurrencyPanel Tokens(this Kit kit, RewardId token, bool canBuy = true, float width = 290, TipDirection tip = TipDirection.Down)
    {
        var look = RewardLooks.Of(token);
        var panel = kit.CurrencyPanel(look.Icon, canBuy: canBuy, width: width);
        panel.Node.Require<Image>().Explaining(look.Name, tip);
        panel.Node.Add(new BalanceIncomeElement(token, panel));
        return panel;
    }
}
