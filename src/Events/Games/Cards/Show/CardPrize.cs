namespace Events;

/// <summary>What is printed on the face of a card.</summary>
/// <param name="Text">The amount: a text key, or the text itself.</param>
sealed record CardPrize(Sprite Picture, string Text, RarityLook Look)
{
    /// <summary>The bomb, which is the only dark card.</summary>
    public static readonly CardPrize Bomb = new(CardIcons.Bomb, "cards_boom", new(new(0x8A1E3A, 0x2A0E22), 0x2A0810, 0xFF6A3A));

    /// <summary>The reward; null for the bomb, and for things that are no reward.</summary>
    public Reward? Reward { get; init; }

    /// <summary>The text key of the tip about a card without a reward.</summary>
    public string Line { get; init; } = "cards_menu_bomb";

    public bool IsBomb => Picture == Bomb.Picture;

    public static CardPrize Of(Reward reward) => reward.ID == RewardId.CurrencyCardMadnessBomb ? Bomb : Of(reward, RewardLooks.Of(reward));

    static CardPrize Of(Reward reward, RewardLook look) => new(look.Icon, look.GetAmountText(reward), look.Rarity) { Reward = reward };
}
