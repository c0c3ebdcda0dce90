namespace Events;

/// <summary>Gives the player shields and chances that he has won or bought.</summary>
sealed class CardRescue(CardGame cards, IEnumerable<IRewardLog> logs) : IRewardProvider
{
    /// <summary>Those that Scarlett gives for a commercial.</summary>
    public static Reward Shield => new(RewardId.ProgressCardMadnessShield, RewardType.Progress, 1, new("rewarded_offer"));
    public static Reward Chance => new(RewardId.ProgressCardMadnessNewChance, RewardType.Progress, 1, new("rewarded_offer"));

    public bool Gives(Reward reward) => reward.ID is RewardId.ProgressCardMadnessShield or RewardId.ProgressCardMadnessNewChance;
    public RewardContext GetRewardContext(Reward reward) => RewardContext.CardMadness;

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType)
    {
        // The amount of rewards that unlock something may be 0, but means one piece.
        var amount = Math.Max(1, reward.GetIntAmount(multiplier));
        if (reward.ID == RewardId.ProgressCardMadnessShield)
        {
            cards.AddShields(amount);
            Note("madness_shield", cards.Shields);
        }
        else
        {
            cards.AddChances(amount);
            Note("madness_new_chance", cards.Chances);
        }

        void Note(string name, int balance) => logs.Note(reward, sourceType, name, amount, name, balance);
    }
}

/// <summary>How shields and chances look as rewards.</summary>
sealed class CardRescueLooks : IAddsTo<RewardId, RewardLook>
{
    public IReadOnlyDictionary<RewardId, RewardLook> Entries { get; } = new Dictionary<RewardId, RewardLook>
    {
        [RewardId.ProgressCardMadnessShield] = new(Icon.Shield, "cards_shields") { Rarity = RarityLook.Epic, Prefix = "x" },
        [RewardId.ProgressCardMadnessNewChance] = new(Icon.Heart, "cards_chances") { Rarity = RarityLook.Epic, Prefix = "x" },
    };
}
