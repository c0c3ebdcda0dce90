namespace Stories;

/// <summary>What the lumberjacks leave in June's forecourt, for her to buy.</summary>
sealed class SabrinasBanner(ICurrentLevel current)
{
    /// <summary>The level's only attraction that is offered by a scene. None on other levels.</summary>
    public static UnlockableObjectComponent? On(Level level) =>
        level.Node.All<UnlockableObjectComponent>().SingleOrDefault(attraction => attraction.Attraction.OfferedAt is null);

    /// <summary>Offers the banner after the scene, also to players who have broken it off.</summary>
    public void OnAwake()
    {
        if (PrefsManager.GetBool(PrefKeys.OregonLevel2BannerTutorialEnded))
            On(current.Level)?.Activate();
    }
}
