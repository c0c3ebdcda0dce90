using LiveOps;

namespace Events;

/// <summary>The currency that only the card game gives.</summary>
sealed class CardMadnessGoods : EventGoods
{
    protected override IEnumerable<EventCoin> Coins =>
    [
        new(RewardId.CurrencyCardMadnessToken, new(CardIcons.CardToken, "game_card_tokens"),
            new("madness_tokens", ItemType.MadnessToken, typeof(CardMadnessPrefKeyAttribute), LogSpend: true, Context: RewardContext.CardMadness)),
    ];
}
