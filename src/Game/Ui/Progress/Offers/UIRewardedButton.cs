using Engine;

namespace Game;

/// <summary>Gives the player more for watching a commercial, or for nothing where he needs to watch none.</summary>
public sealed class UIRewardedButton(KitButton button) : Component
{
    MAds _ads;
    RewardedPlacement _placement;
    bool _isFree;

    /// <summary>The player has earned what the button offers.</summary>
    public event Action? Earned;

    public KitButton Button => button;

    /// <summary>Nobody has to watch anything for it.</summary>
    public bool IsFree => _isFree || _ads.IsFree(_placement);

    void Construct(MAds ads) => _ads = ads;

    protected override void OnCreate() => button.Clicked += () => Watch().Detach();

    /// <param name="text">What one gets.</param>
    public void Initialize(RewardedPlacement placement, string text, bool isFree = false)
    {
        (_placement, _isFree) = (placement, isFree);
        button.Text = text;
        button.Interactable = true;
        button.Look = IsFree ? Look.Green : Look.Blue;
        button.Node.All<Amount>().First().Picture.Node.ActiveSelf = !IsFree;
    }

    /// <summary>A commercial that was closed early, or didn't come, leaves the choice to the player.</summary>
    async Task Watch()
    {
        button.Interactable = false;
        try
        {
            if (IsFree)
                _ads.NotifyRewardedSkipped();
            else if (!await _ads.ShowRewardedAd(_placement))
                return;
            Earned?.Invoke();
        }
        finally
        {
            if (this.Exists())
                button.Interactable = true;
        }
    }
}

partial class Kit
{
    /// <summary>A button that pays with watching a commercial. The window says for what, when it opens.</summary>
    public UIRewardedButton AdButton()
    {
        var button = RewardedButton("");
        var rewarded = new UIRewardedButton(button);
        button.Node.Add(rewarded);
        return rewarded;
    }
}
