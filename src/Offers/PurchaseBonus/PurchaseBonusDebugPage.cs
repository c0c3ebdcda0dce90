namespace Offers;

/// <summary>Makes the next purchase the player's first again.</summary>
sealed class PurchaseBonusDebugPage(PurchaseBonusService bonuses) : IDebugPage
{
    public string Name => "Purchase bonus";

    [DebugAction("Begin anew", "The next two purchases bring change again.")]
    void Forget() => PrefsManager.DeleteKey(PurchaseBonusKeys.Given);

    [DebugAction("How many were given?")]
    int Count() => bonuses.Given;
}
