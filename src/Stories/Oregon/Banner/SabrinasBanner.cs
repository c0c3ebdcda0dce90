namespace Stories;

/// <summary>What the lumberjacks leave in June's forecourt, for her to buy.</summary>
sealed class SabrinasBanner(ICurrentLevel current)
{
    /// <summary>The only attraction that waits for a story. None on other levels.</summary>
    public static UnlockableObjectComponent? On(Level level) =>
        level.Node.All<UnlockableObjectComponent>().SingleOrDefault(attraction => attraction.Attraction.OfferedAt is null);

    /// <summary>A player whose scene was cut short can buy it all the same.</summary>
    public void OnAwake()
    {
        if (PrefsManager.GetInt(PrefKeys.OregonLevel2BannerTutorialEnded) != 0)
            On(current.Level)?.Activate();
    }
}
