namespace Events;

/// <summary>What the shop of an event gives away: a free chest, then one more for a commercial, and two hours after that the next free one.</summary>
public sealed class EventGifts(LevelEvents events, FairClock time, RewardService rewards, QuestEvents facts)
{
    static readonly TimeSpan Wait = TimeSpan.FromHours(2);

    /// <summary>There is a chest for a commercial. It waits for as long as the player likes, and the next free one with it.</summary>
    public bool HasSponsored => PrefsManager.GetBool(EventShopKeys.FreeChestTaken);

    public bool HasFree => !HasSponsored && UntilFree == TimeSpan.Zero;

    /// <summary>The time until the next free chest, if the player has had the one for a commercial.</summary>
    public TimeSpan UntilFree => time.GetLeft(EventShopKeys.LastChest, Wait);

    /// <param name="from">The node from which the chest flies.</param>
    public void TakeFree(Node from)
    {
        if (HasFree)
            Give(from, isFree: true);
    }

    /// <summary>Gives the chest for a commercial that was watched.</summary>
    public void TakeSponsored(Node from) => Give(from, isFree: false);

    void Give(Node from, bool isFree) => PrefsManager.Together(() =>
    {
        PrefsManager.SetBool(EventShopKeys.FreeChestTaken, isFree);
        time.Begin(EventShopKeys.LastChest);
        facts.OnShopFreeChestClaimed();
        rewards.ApplyReward(events.Here!.FreeChest.AsReward(RewardSource.LevelEventShopAd), from, sourceType: "shop").Detach();
        PrefsManager.ForceSave();
    });
}
