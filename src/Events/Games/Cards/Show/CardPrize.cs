namespace Events;

/// <summary>What a card shows when it lies open.</summary>
/// <param name="Text">How much of it there is: a key, or the text itself.</param>
sealed record CardPrize(Sprite Picture, string Text, RarityLook Look)
{
    /// <summary>The only dark card of the deck.</summary>
    public static readonly CardPrize Bomb = new(CardIcons.Bomb, "cards_boom", new(new(0x8A1E3A, 0x2A0E22), 0x2A0810, 0xFF6A3A));

    /// <summary>What it is. None for the bomb.</summary>
    public Reward? Reward { get; init; }

    /// <summary>The key of what is said of a card that is no reward.</summary>
    public string Line { get; init; } = "cards_menu_bomb";

    public bool IsBomb => Picture == Bomb.Picture;

    public static CardPrize Of(Reward reward) => reward.ID == RewardId.CurrencyCardMadnessBomb ? Bomb : Of(reward, RewardLooks.Of(reward));

    static CardPrize Of(Reward reward, RewardLook look) => new(look.Icon, look.GetAmountText(reward), look.Rarity) { Reward = reward };
}
