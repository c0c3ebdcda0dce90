using R3;

namespace Game;

/// <summary>Gives the tokens of the daily challenge. Those that come before it has opened wait for that day.</summary>
sealed class DailyChallengeTokenRewardProvider(MDailyChallengeEvent challenge, RewardProviderArgs args, Linker level) : RewardProvider<int>(args)
{
    protected override RewardId Currency => RewardId.CurrencyDailyChallengeToken;

    protected override IRewardBalanceProvider<int> Balance => challenge.Progress;

    protected override int Cash
    {
        get => PrefsManager.GetInt(PrefKeys.DailyChallengeTokenCash);
        set => PrefsManager.SetInt(PrefKeys.DailyChallengeTokenCash, value);
    }

    protected override string AnalyticsName => "daily_challenge_token";

    public void OnAwake() => level.Own(challenge.State.Subscribe(_ => Flush()));

    public override bool Gives(Reward reward) => reward.ID == Currency;

    protected override int GetAmount(Reward reward, float multiplier) => reward.GetIntAmount(multiplier);

    protected override void Add(int amount)
    {
        if (challenge.IsActive)
            base.Add(amount);
        else
            Cash += amount;
    }
}
