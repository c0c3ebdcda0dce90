namespace Events;

/// <summary>What only the card table gives.</summary>
sealed class CardMadnessGoods : EventGoods
{
    protected override IEnumerable<(RewardId, RewardLook)> Coins => [(RewardId.CurrencyCardMadnessToken, new(CardIcons.CardToken, "game_card_tokens"))];
}
