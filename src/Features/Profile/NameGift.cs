using R3;

namespace Features;

/// <summary>The player is paid for choosing a name, once, also if the game ended before he had his gems.</summary>
public sealed class NameGift(UserProfileService profile, RewardService rewards, Linker level)
{
    public const int Gems = 10;

    /// <summary>Saved once the player was paid, or has declined.</summary>
    const int Done = 3;

    readonly ReactiveProperty<bool> _isWaiting = new(PrefsManager.GetInt(ProfileKeys.PlayerNameUxState) != Done);

    public ReadOnlyReactiveProperty<bool> IsWaiting => _isWaiting;

    /// <summary>Where the gems fly from, while the player is signing.</summary>
    public Node? Counter { private get; set; }

    /// <summary>Ends when the gems have landed.</summary>
    public Task Payment { get; private set; } = Task.CompletedTask;

    public void OnAwake() => level.Own(profile.IsNickChosen.Where(isChosen => isChosen && IsWaiting.CurrentValue).Subscribe(_ => Pay()));

    /// <summary>The player was asked for a name, and wanted none. The offer doesn't come again.</summary>
    public void Decline()
    {
        PrefsManager.SetInt(ProfileKeys.PlayerNameUxState, Done);
        _isWaiting.Value = false;
    }

    void Pay()
    {
        PrefsManager.Together(() =>
        {
            PrefsManager.SetInt(ProfileKeys.PlayerNameUxState, Done);
            (Payment = rewards.ApplyReward(new(RewardId.CurrencyGem, RewardType.Currency, Gems, RewardSource.NameEntry), Counter)).Detach();
        });
        _isWaiting.Value = false;
    }
}
