namespace Features;

sealed class AchievementsDebugPage(GameAchievementService achievements) : IDebugPage
{
    public string Name => "Badges";

    [DebugAction("Next tier of all")]
    public void GiveNext()
    {
        foreach (var badge in Badges.All.Where(badge => achievements.TierOf(badge) < badge.Amounts.Count))
            achievements.Give(badge, achievements.TierOf(badge) + 1);
    }

    [DebugAction("All tiers")]
    public void GiveAll()
    {
        foreach (var badge in Badges.All)
            achievements.Give(badge, badge.Amounts.Count);
    }
}
