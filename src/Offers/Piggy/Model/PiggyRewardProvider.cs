namespace Offers;

/// <summary>Lets gems fly into the piggy bank. They are no reward: the player gets them when he breaks the bank.</summary>
public sealed class PiggyRewardProvider(PiggyBankGemController gems, RewardProviderArgs args) : RewardProvider<int>(args)
{
    protected override RewardId Currency => RewardId.CurrencyPiggyGem;
    protected override IRewardBalanceProvider<int> Balance => gems;

    protected override int Cash
    {
        get => PrefsManager.GetInt(PrefKeys.PiggyBankCashInt);
        set => PrefsManager.SetInt(PrefKeys.PiggyBankCashInt, value);
    }

    public override bool Gives(Reward reward) => false;

    public Task Fly(int amount, Node from, Rect bank, Action landed) =>
        Fly(amount, Icon.Gem, from, bank, FlyAnimationParams.Of(RewardAnimationSpeed.Piggy), landed);

    protected override int GetAmount(Reward reward, float multiplier) => reward.GetIntAmount(multiplier);
}
