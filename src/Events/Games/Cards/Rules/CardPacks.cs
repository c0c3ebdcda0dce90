namespace Events;

/// <summary>What Scarlett sells for money.</summary>
static class CardPacks
{
    public static readonly Deal Tokens = Pack("offer_299", "card_madness_token_offer", (RewardId.CurrencyCardMadnessToken, RewardType.Currency, 60),
        (RewardId.CurrencyGem, RewardType.Currency, 250), (RewardId.MoneyBoosterX2For20, RewardType.MoneyBooster, 1));

    /// <summary>Shields and chances are bought in the middle of a game, so the pack has gems that are worth its price alone.</summary>
    public static readonly Deal Shield = Pack("offer_99", "card_madness_shield_offer", (RewardId.ProgressCardMadnessShield, RewardType.Progress, 1), (RewardId.CurrencyGem, RewardType.Currency, 120));

    public static readonly Deal Chance = Pack("offer_99", "card_madness_new_chance_offer", (RewardId.ProgressCardMadnessNewChance, RewardType.Progress, 1), (RewardId.CurrencyGem, RewardType.Currency, 120));

    /// <summary>In the last round, a chance costs more, since the player has a whole deck to lose.</summary>
    public static readonly Deal LastChance = Pack("offer_199", "card_madness_new_chance_offer", (RewardId.ProgressCardMadnessNewChance, RewardType.Progress, 1), (RewardId.CurrencyGem, RewardType.Currency, 250));

    static Deal Pack(string product, string offer, params (RewardId, RewardType, int)[] goods) => EventPack.Of(product, "card_madness", offer, "cards_title", goods);
}
