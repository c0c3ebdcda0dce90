namespace Events;

/// <summary>
/// Opens the bought rows of the pass, when a ticket was bought or won. If the player has been there by another ticket, he gets gems for it: the payment for
/// the one to the moon may come after that for Saturn, which is good for both.
/// </summary>
sealed class UfoTickets(Lazy<UfoPass> pass) : IRewardProvider, IRewardInterceptor
{
    static readonly RewardId[] Rows = [RewardId.ProgressBattlePassTier1, RewardId.ProgressBattlePassTier2];

    /// <param name="row">1: the ticket to the moon; 2: the one to Saturn.</param>
    public static Deal DealFor(int row) => new(row == 1 ? "offer_499" : "offer_999", "ufo_pass")
    {
        Offer = $"row_{row}", Title = "ufo_poster", Rewards = [Reward.CreateProgressReward(Rows[row - 1])],
    };

    public Reward? Replace(Reward reward) =>
        Gives(reward) && pass.Value is { Event.State.CurrentValue: CalendarEventState.Active } now && now.Track.Has(RowOf(reward))
            ? reward.TurnedInto(RewardId.CurrencyGem, RewardType.Currency, StoreProduct.All[DealFor(RowOf(reward)).ProductId].Gems) : reward;

    public bool Gives(Reward reward) => Rows.Contains(reward.ID);
    public RewardContext GetRewardContext(Reward reward) => RewardContext.BattlePassSpace;
    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => pass.Value.Open(RowOf(reward));

    static int RowOf(Reward reward) => Array.IndexOf(Rows, reward.ID) + 1;
}

/// <summary>How the tickets look where they are sold, or given later.</summary>
sealed class UfoTicketLooks : IAddsTo<RewardId, RewardLook>
{
    public IReadOnlyDictionary<RewardId, RewardLook> Entries { get; } = new Dictionary<RewardId, RewardLook>
    {
        [RewardId.ProgressBattlePassTier1] = new(UfoIcons.Moon, "ufo_moon_ticket") { Single = "ufo_moon", Rarity = RarityLook.Epic },
        [RewardId.ProgressBattlePassTier2] = new(UfoIcons.Saturn, "ufo_saturn_ticket") { Single = "ufo_saturn", Rarity = RarityLook.Legendary },
    };
}
