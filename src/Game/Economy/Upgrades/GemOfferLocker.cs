using R3;

namespace Game;

/// <summary>
/// Keeps beginners from being led to the shop by a tap on an upgrade for gems. Until a player has once owned enough gems for the first one, he is
/// only told that some are missing.
/// </summary>
public sealed class GemOfferLocker(MLevelUpgrades upgrades, GameStats stats, LevelKeys level, Linker scene)
{
    public bool IsGemOfferLocked => level.IsCore && !HasHadEnough && upgrades.GetFirstGemPrice() > 0;

    static bool HasHadEnough => PrefsManager.GetBool(PrefKeys.IsHardBalancePassedFirstGemPrice);

    public void OnAwake()
    {
        if (level.IsCore && !HasHadEnough)
            scene.Own(stats.Get(RewardId.CurrencyGem).Balance.Where(gems => upgrades.GetFirstGemPrice() is > 0 and var price && gems >= price).Take(1)
                .Subscribe(_ => PrefsManager.SetBool(PrefKeys.IsHardBalancePassedFirstGemPrice, true)));
    }
}
