namespace Game;

/// <summary>Shows what the next part of the level brings, and lets the player collect a reward. The reward is already saved as promised to him.</summary>
public sealed partial class ZoneUnlockedScreen : ModeledWindow<ZoneUnlockedScreenModel>
{
    /// <summary>Seconds before the button without a commercial appears.</summary>
    const float ClaimDelay = 1;

    RewardService _rewards;
    MAudio _audio;
    CarsConfig _visitors;

    public override bool IsFullScreen => true;
    public override float CoverDelay => .2f;
    public override bool Temporary => true;

    public bool IsClaimed { get; private set; }

    void Construct(RewardService rewards, MAudio audio, LevelPlan level) => (_rewards, _audio, _visitors) = (rewards, audio, level.Visitors);

    protected override void OnAwakeInner()
    {
        _claim.Clicked += () => Claim(1, _claim).Detach();
        _offer.Earned += () => Claim(Model.Multiplier, _offer.Button).Detach();
    }

    /// <summary>The back key collects the reward, as soon as the player has seen that it could be more.</summary>
    internal override void GoBack() => Confirm();

    protected override void OnOpened()
    {
        base.OnOpened();
        Fill();
        _offer.PingAdViewInteraction();
        _audio.Play(Effects.Unlock);
    }

    /// <summary>Pays the reward once, however often the player taps.</summary>
    async Task Claim(int multiplier, KitButton from)
    {
        if (IsClaimed)
            return;
        IsClaimed = true;
        _buttons.Interactable = false;
        try
        {
            await _rewards.ApplyRewardsSimultaneously([Model.Reward], _ => from, addToCache: false, multiplier: multiplier);
            await _rewards.ApplyRewardsSimultaneously(Model.Extras, _ => from, addToCache: false);
        }
        finally
        {
            CloseByFade();
        }
    }
}
