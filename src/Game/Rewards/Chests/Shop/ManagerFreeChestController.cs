namespace Game;

/// <summary>Keeps the books of the chests that cost nothing: a few each day, and more for commercials.</summary>
public sealed class ManagerFreeChestController(FairClock time, QuestEvents events, FeatureGates gates)
{
    public static int MaxAdChestsAmount => Gifts.SponsoredChests;

    /// <summary>The very first free chest waits to be opened.</summary>
    public static bool IsOnboardingSingleChestPending => PrefsManager.GetBool(PrefKeys.ManagerOnboardingSingleChestPending);

    /// <summary>Chests are on offer: the player has learnt what their cards are for.</summary>
    public bool IsUnlocked
    {
        get
        {
            var gate = gates.Of("crew-chests");
            if (PrefsManager.GetBool(PrefKeys.ManagerUpgradeTutorialEnded))
                gate.Open();
            return gate.IsOpen;
        }
    }

    static int Free
    {
        get => PrefsManager.GetInt(PrefKeys.ManagerFreeChestsAmount, Gifts.FreeChests);
        set => PrefsManager.SetInt(PrefKeys.ManagerFreeChestsAmount, value);
    }

    static int ForAds
    {
        get => PrefsManager.GetInt(PrefKeys.ManagerAdChestsAmount, MaxAdChestsAmount);
        set => PrefsManager.SetInt(PrefKeys.ManagerAdChestsAmount, value);
    }

    public ChestAvailability GetChestAvailability()
    {
        if (Free <= 0 && time.IsNewDaySince(PrefKeys.ManagerLastFreeChestRedeemed))
            Free = Gifts.FreeChests;
        if (ForAds < MaxAdChestsAmount && time.GetLeft(PrefKeys.ManagerLastAdChestRedeemed, Gifts.SponsoredChestsTime) == TimeSpan.Zero)
            ForAds = MaxAdChestsAmount;
        return new(Free, ForAds, time.UntilMidnight);
    }

    public bool IsFreeChestAvailable => IsUnlocked && GetChestAvailability().Free > 0;

    /// <summary>What is left of the pause that the shops of events keep between two chests for commercials.</summary>
    public TimeSpan GetAdInterCooldownLeft() => time.GetLeft(PrefKeys.ManagerLastAdChestRedeemed, Gifts.SponsoredChestsPause);

    /// <summary>Once in a player's life.</summary>
    public static void TryGrantFirstOnboardingChest()
    {
        if (PrefsManager.HasKey(PrefKeys.ManagerFreeChestsAmount))
            return;
        Free = Gifts.FreeChests;
        PrefsManager.SetBool(PrefKeys.ManagerOnboardingSingleChestPending, true);
    }

    public void RedeemFreeChest()
    {
        PrefsManager.SetBool(PrefKeys.ManagerOnboardingSingleChestPending, false);
        time.Begin(PrefKeys.ManagerLastFreeChestRedeemed);
        Free--;
        events.OnShopFreeChestClaimed();
    }

    public void RedeemAdChest()
    {
        time.Begin(PrefKeys.ManagerLastAdChestRedeemed);
        ForAds--;
        events.OnShopFreeChestClaimed();
    }
}

/// <summary>How many chests can be had for nothing and for commercials, and when the next free one comes.</summary>
public readonly record struct ChestAvailability(int Free, int ForAds, TimeSpan UntilMidnight);
