namespace Events;

/// <summary>What the shop of an event gives away: a chest every two hours, and a few more each day for commercials.</summary>
public sealed class EventGifts(LevelEvents events, FairClock time, RewardService rewards, QuestEvents facts)
{
    static readonly TimeSpan Wait = TimeSpan.FromHours(2);

    /// <summary>Until there is a free one again; zero when it can be taken.</summary>
    public TimeSpan UntilFree => time.GetLeft(EventShopKeys.FreeChestTaken, Wait);

    /// <summary>One is there for a commercial. They keep a pause between them.</summary>
    public bool HasSponsored =>
        Taken < ManagerFreeChestController.MaxAdChestsAmount && time.GetLeft(EventShopKeys.SponsoredChestTaken, Gifts.SponsoredChestsPause) == TimeSpan.Zero;

    int Taken => time.IsNewDaySince(EventShopKeys.SponsoredChestTaken) ? 0 : PrefsManager.GetInt(EventShopKeys.SponsoredChests);

    /// <param name="from">Where the chest comes from.</param>
    public void TakeFree(Node from)
    {
        if (UntilFree == TimeSpan.Zero)
            Give(from, () => time.Begin(EventShopKeys.FreeChestTaken));
    }

    /// <summary>The commercial has been watched.</summary>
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
