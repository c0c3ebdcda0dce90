using R3;

namespace Features;

/// <summary>
/// Leads to the workshop. A dot says that there is a free card; an arrow, that a card can be raised. Hammers fly here where no panel
/// shows them.
/// </summary>
sealed class VaultButton(VaultBuffsService vault, MUI ui, FeatureGates gates, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.Vault;
    public FeatureGate? Gate => gates.Of("vault");

    /// <summary>Made with the main screen.</summary>
    public RoundButton Round { get; private set; }

    public RoundButton Build(Kit kit)
    {
        Round = kit.RoundEventButton(VaultIcons.Workshop, new(0x8FD2C8, 0x1E7C8C));
        var canUpgrade = kit.UpgradeBadge(52).At(Corner.BottomRight, 6, -2);
        Round.With(canUpgrade);
        Round.Node.Add(new BalanceTarget(RewardId.CurrencyHammer, Round.Picture.Rect));
        Round.Clicked += () => ui.ShowWindowByFade<VaultScreen>(WindowOpenSource.Manual);
        level.Own(vault.Changed.Merge(vault.Purse).Subscribe(_ =>
        {
            Round.Badge.Count = vault.Gifts;
            canUpgrade.Node.ActiveSelf = vault.Cards.Any(vault.CanUpgrade);
        }));
        return Round;
    }
}
