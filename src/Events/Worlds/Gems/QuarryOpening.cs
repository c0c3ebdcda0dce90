namespace Events;

/// <summary>The mountain opens before the eyes of everybody who hasn't built anything here yet.</summary>
sealed class QuarryOpening(ICurrentLevel current, MLevelStats stats)
{
    /// <summary>Seconds until the way in has faded away.</summary>
    const float Curtain = 2.6f;

    public void OnAwake()
    {
        if (stats.Stats.GetUnlockedBuildingAmount() == 0)
            Arrival.PlayAll(current.Level, Curtain);
    }
}
