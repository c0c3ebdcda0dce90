using R3;

namespace Game;

/// <summary>Puts the plan's attractions on the level, and offers each as soon as the player has enough stars for it.</summary>
public sealed class AttractionBuilder(ICurrentLevel current, MLevelStats stats, CorePriceValueCalculator prices, Linker level)
{
    public void OnAwake()
    {
        foreach (var (index, attraction) in current.Level.Plan.Attractions.Index())
        {
            var offer = new UnlockableObjectComponent(index, attraction, prices.GetObjectPrice(index));
            current.Level.Node.Add(new Node(attraction.Name) { offer });
            level.Own(stats.Stats.StarsLevelIndex.Where(step => step >= attraction.OfferedAt).Subscribe(_ => offer.Activate()));
        }
    }
}
