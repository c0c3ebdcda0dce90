namespace Events;

public static partial class GameParts
{
    /// <summary>How many of a game's tokens the player has. Only the game knows how he gets more: its plus is for the game to follow.</summary>
    public static CurrencyPanel Tokens(this Kit kit, RewardId token, bool canBuy = true, float width = 290, TipDirection tip = TipDirection.Down)
    {
        var look = RewardLooks.Of(token);
        var panel = kit.CurrencyPanel(look.Icon, canBuy: canBuy, width: width);
        panel.Node.Require<Image>().Explaining(look.Name, tip);
        panel.Node.Add(new BalanceIncomeElement(token, panel));
        return panel;
    }
}
