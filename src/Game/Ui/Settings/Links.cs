namespace Game;

/// <summary>The game's pages on the web. The player gets gems for his first visit to each page of the community.</summary>
public sealed class Links(MRemoteConfig remote, RewardService rewards, Runtime game)
{
    static readonly UrlData[] All =
    [
        new("link_forum", Icon.Heart, RemoteConfigNames.ForumUrl, PrefKeys.ForumButtonKey),
        new("link_videos", Icon.Video, RemoteConfigNames.VideosUrl, PrefKeys.VideosButtonKey),
        new("link_rate", Icon.Star, RemoteConfigNames.StoreUrl),
        new("link_terms", Icon.Quest, RemoteConfigNames.TermsUrl),
        new("link_privacy", Icon.Shield, RemoteConfigNames.PrivacyPolicyUrl),
    ];

    /// <summary>The pages whose address is known.</summary>
    public IEnumerable<UrlData> Available => All.Where(page => remote.GetStringValue(page.Address).Length > 0);

    public static bool PaysVisit(UrlData page) => page.PrefKey is { } visited && !PrefsManager.GetBool(visited);

    /// <param name="giftStart">Where the gems fly from.</param>
    public void Open(UrlData page, Node giftStart)
    {
        game.Host.OpenLink(remote.GetStringValue(page.Address));
        if (PaysVisit(page))
            PrefsManager.Together(() =>
            {
                PrefsManager.SetBool(page.PrefKey!, true);
                rewards.ApplyReward(new(RewardId.CurrencyGem, RewardType.Currency, Gifts.VisitGems, RewardSource.CommunitySite), giftStart).Detach();
            });
    }
}

/// <summary>A page on the web.</summary>
/// <param name="Name">The key of the page's name.</param>
/// <param name="Address">The name of the remote value with the address.</param>
/// <param name="PrefKey">The save key of the first visit, for pages that pay for it.</param>
public sealed record UrlData(string Name, Sprite Icon, string Address, string? PrefKey = null);
