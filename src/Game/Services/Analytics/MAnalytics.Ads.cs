namespace Game;

public sealed partial class MAnalytics : IPrefKeySource
{
    /// <summary>How often each kind of ad was offered goes with the player's profile.</summary>
    IEnumerable<(string, PrefKeyType)> IPrefKeySource.Keys =>
        Enum.GetNames<AdViewType>().Concat(ScaleRewardsConfig.AdNames).Select(name => (PrefKeys.GetAdsDataViewData(name), PrefKeyType.Int));

    /// <summary>The player was offered an ad.</summary>
    public void OnAdViewInteraction(RewardedPlacement placement)
    {
        var offered = PrefKeys.GetAdsDataViewData(placement is { Level: > 0, AdName: { } name } ? name : $"{placement.AdViewType}");
        PrefsManager.SetInt(offered, PrefsManager.GetInt(offered) + 1);
        Send("ad_view_interaction",
            ("ad_name", placement.AdName ?? placement.Placement), ("placement_id", placement.Placement), ("ad_number", PrefsManager.GetInt(offered)));
    }

    public void OnTicketSpent(RewardedPlacement placement) =>
        Send("ticket_spent", ("ad_name", placement.AdName ?? placement.Placement), ("placement_id", placement.Placement));

    internal void OnAdEnded(string ad, bool isRewarded, AdResult result) =>
        Send("ad_ended", ("ad_name", ad), ("rewarded", isRewarded), ("result", result));
}
