using R3;
using static Game.BigBossPerkKind;

namespace Offers;

/// <summary>The VIP tier that the player has bought, and what it gives him for good.</summary>
public sealed class BigBossController : IPerks, IFreePlacement
{
    /// <summary>The first tiers raised all income, always. Whoever had one keeps that, also with a longer car.</summary>
    static readonly Dictionary<BigBossPerkKind, float>[] Kept =
    [
        [],
        new() { [RoadMultiplier] = 1.1f, [GenerosityMultiplier] = 1.25f },
        new() { [RoadMultiplier] = 1.2f, [GenerosityMultiplier] = 1.5f },
        new() { [RoadMultiplier] = 1.3f, [GenerosityMultiplier] = 2 },
    ];

    readonly MRemoteConfig _remote;
    readonly ReactiveProperty<int> _tier = new(PrefsManager.GetInt(VipKeys.BigBossBonusTier));
    readonly Subject<Unit> _changed = new();
    Dictionary<BigBossPerkKind, float>[]? _tiers;

    public BigBossController(MRemoteConfig remote, Linker run)
    {
        _remote = remote;
        run.Own(remote.ConfigChanged.Subscribe(_ => _tiers = null));
    }

    public Observable<Unit> Changed => _changed;

    /// <summary>From 1; 0 for players who aren't VIPs.</summary>
    public ReadOnlyReactiveProperty<int> PurchasedTier => _tier;

    /// <summary>What each tier gives this player, from the cheapest.</summary>
    public IReadOnlyList<IReadOnlyDictionary<BigBossPerkKind, float>> Tiers =>
        _tiers ??= [.. _remote.GetRecord<Dictionary<BigBossPerkKind, float>[]>("vip_tiers", tiers => tiers.Length > 0)
            .Select(tier => tier.UnionBy(Kept[Math.Clamp(FirstTier, 0, Kept.Length - 1)], perk => perk.Key).ToDictionary())];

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
        PrefsManager.Together(() =>
        {
            PrefsManager.SetInt(VipKeys.FirstTier, FirstTier);
            PrefsManager.SetInt(VipKeys.BigBossBonusTier, tier);
        });
        _tier.Value = tier;
        _changed.OnNext(default);
    }

    int FirstTier => PrefsManager.GetInt(VipKeys.FirstTier, _tier.Value);

    bool IFreePlacement.IsFree(RewardedPlacement placement) => _tier.Value > 0 && (Has(FreeAdPlacements) || placement.AdViewType switch
    {
        AdViewType.FreeChest => Has(FreeShopChests),
        AdViewType.BaseOfferX2Income => Has(FreeIncomeBoost),
        AdViewType.BaseOfferX2IncomeLevelEvent => Has(FreeLevelEventIncomeBoost),
        AdViewType.WorkShopAdGemsSmall or AdViewType.WorkShopAdGemsBig or AdViewType.WorkShopAdGemsSmallAlt or AdViewType.AutoparkAdRareCar => Has(FreeWorkshopGems),
        AdViewType.HammerWorkshopAd or AdViewType.AutoparkAdParts => Has(FreeWorkshopHammers),
        AdViewType.ManagersBourbon => Has(FreeBourbon),
        AdViewType.InvestorMoney or AdViewType.InvestorCashAndGems => Has(InvestorMultiplier),
        AdViewType.LevelEventSoftInvestor => Has(LevelEventSoftInvestorMultiplier),
        _ => false,
    });

    bool IFreePlacement.FreesAll => Has(FreeAdPlacements);

    /// <summary>In every tier, no commercial comes unasked.</summary>
    bool IFreePlacement.BringsPeace => _tier.Value > 0;

    bool Has(BigBossPerkKind perk) => Find(perk) > 0;
}
