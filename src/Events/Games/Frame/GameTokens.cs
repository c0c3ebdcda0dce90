namespace Events;

/// <summary>What games are played for, wherever it is seen.</summary>
sealed class GameTokens : IAddsTo<RewardId, RewardLook>
{
    public IReadOnlyDictionary<RewardId, RewardLook> Entries { get; } = new Dictionary<RewardId, RewardLook>
    {
        [RewardId.CurrencyGoldNugget] = new(MineIcons.Nugget, "game_nuggets"),
        [RewardId.CurrencyDrill] = new(MineIcons.Drill, "game_drills") { Rarity = RarityLook.Rare },
        [RewardId.Fuel] = new(BoardIcons.Canister, "game_fuel"),
        [RewardId.CurrencyCardMadnessToken] = new(CardIcons.CardToken, "game_card_tokens"),
        [RewardId.CurrencyShovel] = new(BackyardIcons.Shovel, "game_shovels"),
    };
}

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
