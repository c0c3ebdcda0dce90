using R3;
using static Game.BigBossPerkKind;

namespace Offers;

/// <summary>The VIP tier that the player has bought, and what it gives him for good.</summary>
public sealed class BigBossController : IPerks, IFreePlacement
{
    readonly MRemoteConfig _remote;
    readonly ReactiveProperty<int> _tier = new(PrefsManager.GetInt(VipKeys.BigBossBonusTier));
    Dictionary<BigBossPerkKind, float>[]? _tiers;

    public BigBossController(MRemoteConfig remote, Linker run)
    {
        _remote = remote;
        run.Own(remote.ConfigChanged.Subscribe(_ => _tiers = null));
    }

    public event Action? Changed;

    /// <summary>From 1; 0 for players who aren't VIPs.</summary>
    public ReadOnlyReactiveProperty<int> PurchasedTier => _tier;

    /// <summary>What each tier gives, from the cheapest.</summary>
    public IReadOnlyList<IReadOnlyDictionary<BigBossPerkKind, float>> Tiers =>
        _tiers ??= _remote.GetRecord<Dictionary<BigBossPerkKind, float>[]>("vip_tiers", tiers => tiers.Length > 0);

    public float? Find(BigBossPerkKind perk) =>
        _tier.Value > 0 && Tiers[Math.Min(_tier.Value, Tiers.Count) - 1].TryGetValue(perk, out var value) ? value : null;

    /// <summary>A tier only ever replaces a lower one.</summary>
    public void ApplyBonus(int tier)
    {
        if (tier > _tier.Value)
            SetTier(tier);
    }

    internal void SetTier(int tier)
    {
        PrefsManager.SetInt(VipKeys.BigBossBonusTier, tier);
        _tier.Value = tier;
        Changed?.Invoke();
    }

    bool IFreePlacement.IsFree(RewardedPlacement placement) => _tier.Value > 0 && (Has(FreeAdPlacements) || placement.AdViewType switch
    {
        AdViewType.FreeChest => Has(FreeShopChests),
        AdViewType.BaseOfferX2Income => Has(FreeIncomeBoost),
        AdViewType.BaseOfferX2IncomeLevelEvent => Has(FreeLevelEventIncomeBoost),
        AdViewType.WorkShopAdGemsSmall or AdViewType.WorkShopAdGemsBig or AdViewType.WorkShopAdGemsSmallAlt or AdViewType.AutoparkAdRareCar => Has(FreeWorkshopGems),
        AdViewType.HammerWorkshopAd or AdViewType.AutoparkAdParts => Has(FreeWorkshopHammers),
        AdViewType.ManagersBourbon => Has(FreeBourbon),
        _ => false,
    });

    bool IFreePlacement.FreesAll => Has(FreeAdPlacements);

    /// <summary>In every tier, no commercial comes unasked.</summary>
    bool IFreePlacement.BringsPeace => _tier.Value > 0;

    bool Has(BigBossPerkKind perk) => Find(perk) > 0;
}
