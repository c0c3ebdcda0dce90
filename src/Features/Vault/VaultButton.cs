using R3;

namespace Features;

/// <summary>
/// Leads to the workshop. A dot says that there is a free card; a "!", that one can be had for gems, or something for a commercial; an arrow, that
/// a card can be raised. Hammers fly here where no panel shows them.
/// </summary>
sealed class VaultButton(VaultBuffsService vault, GameStats stats, ScaleRewardService sponsors, MUI ui, FeatureGates gates, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.Vault;
    public FeatureGate? Gate => gates.Of("vault");

    /// <summary>Made with the main screen.</summary>
    public RoundButton Round { get; private set; }

    /// <summary>Sponsors hang on the wall beside the player's cards.</summary>
    bool HasSponsor => vault.Cards.Any(card => card.IsOwned) && new[] { ScaleRewardsConfig.Hammers, ScaleRewardsConfig.Gems }.Any(offer => sponsors.GetAttempts(offer).Left > 0);

    public RoundButton Build(Kit kit)
    {
        Round = kit.RoundEventButton(VaultIcons.Workshop, new(0x8FD2C8, 0x1E7C8C));
        var canUpgrade = kit.UpgradeBadge(52).At(Corner.BottomRight, 6, -2);
        var canBuy = kit.Badge("!", 48, Tones.Navy).At(Corner.TopRight, Corner.Center, -18, -18);
        Round.With(canUpgrade, canBuy);
        Round.Node.Add(new BalanceTarget(RewardId.CurrencyHammer, Round.Picture.Rect));
        Round.Clicked += () => ui.ShowWindowByFade<VaultScreen>(WindowOpenSource.Manual);

        // It calls when the gems begin to suffice. Whoever has been there since isn't called again.
        var enough = stats.Get(RewardId.CurrencyGem).Balance.CombineLatest(vault.Changed.Prepend(default(Unit)), (gems, _) => gems >= vault.GetPrice(VaultPack.One))
            .DistinctUntilChanged();
        var seen = ui.WindowClosing.Where(window => window is VaultScreen);
        var calls = Observable.Merge(enough.Select((isEnough, change) => isEnough || change == 0 && HasSponsor), seen.Select(_ => false));
        level.Own(vault.Changed.Merge(vault.Purse).CombineLatest(calls, (_, isCalling) => isCalling).Subscribe(isCalling =>
        {
            Round.Badge.Count = vault.Gifts;
            canUpgrade.Node.ActiveSelf = vault.Cards.Any(vault.CanUpgrade);
            canBuy.IsHushed = !isCalling || vault.Gifts > 0;
        }));
        return Round;
    }
}
