namespace Events;

/// <summary>What the shop of an event gives away: a chest every two hours, and a few more each day for commercials.</summary>
public sealed class EventGifts(LevelEvents events, FairClock time, RewardService rewards, GameStats stats, QuestEvents facts)
{
    static readonly TimeSpan Wait = TimeSpan.FromHours(2);

    /// <summary>The time until the next free chest; zero when it can be taken.</summary>
    public TimeSpan UntilFree => time.GetLeft(EventShopKeys.FreeChestTaken, Wait);

    /// <summary>
    /// The time until there is a chest for a commercial; null when there is no more today. Between two of them there is a pause, but not for players
    /// with tickets.
    /// </summary>
    public TimeSpan? UntilSponsored => Taken >= ManagerFreeChestController.MaxAdChestsAmount ? null
        : stats.Get(RewardId.CurrencyAdTicket).HasBalance ? TimeSpan.Zero : time.GetLeft(EventShopKeys.SponsoredChestTaken, Gifts.SponsoredChestsPause);

    public bool HasSponsored => UntilSponsored == TimeSpan.Zero;

    int Taken => time.IsNewDaySince(EventShopKeys.SponsoredChestTaken) ? 0 : PrefsManager.GetInt(EventShopKeys.SponsoredChests);

    /// <param name="from">The node from which the chest flies.</param>
    public void TakeFree(Node from)
    {
        if (UntilFree == TimeSpan.Zero)
            Give(from, () => time.Begin(EventShopKeys.FreeChestTaken));
    }

    /// <summary>Gives the chest for a commercial that was watched.</summary>
    public void TakeSponsored(Node from) => Give(from, () =>
    {
        PrefsManager.SetInt(EventShopKeys.SponsoredChests, Taken + 1);
        time.Begin(EventShopKeys.SponsoredChestTaken);
    });

    void Give(Node from, Action note) => PrefsManager.Together(() =>
    {
        note();
        facts.OnShopFreeChestClaimed();
        rewards.ApplyReward(events.Here!.FreeChest.AsReward(RewardSource.LevelEventShop), from).Detach();
        PrefsManager.ForceSave();
    });
}
