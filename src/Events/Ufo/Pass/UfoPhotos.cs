namespace Events;

/// <summary>Adds photos to the pass, while the event is on.</summary>
sealed class UfoPhotos(UfoPass pass, RewardProviderArgs args) : RewardProvider<int>(args)
{
    protected override RewardId Currency => RewardId.CurrencySpaceInvadersToken;
    protected override IRewardBalanceProvider<int> Balance => pass;

    protected override int Cash
    {
        get => PrefsManager.GetInt(UfoKeys.Cash);
        set => PrefsManager.SetInt(UfoKeys.Cash, value);
    }

    protected override string AnalyticsName => "space_invaders_currency";

    public override bool Gives(Reward reward) => reward.ID == Currency;
    public override RewardContext GetRewardContext(Reward reward) => RewardContext.BattlePassSpace;

    protected override int GetAmount(Reward reward, float multiplier) => reward.GetIntAmount(multiplier);
}

/// <summary>How photos look as rewards.</summary>
sealed class UfoPhotoLook : IAddsTo<RewardId, RewardLook>
{
    public IReadOnlyDictionary<RewardId, RewardLook> Entries { get; } = new Dictionary<RewardId, RewardLook>
    {
        [RewardId.CurrencySpaceInvadersToken] = new(UfoIcons.Photo, "ufo_photos"),
    };
}
