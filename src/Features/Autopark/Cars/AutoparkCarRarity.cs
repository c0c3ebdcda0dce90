namespace Features;

/// <summary>How hard a car is to find. Saved and sent by its name.</summary>
public enum AutoparkCarRarity { Rare, Epic, Legendary }

static class RarityLooks
{
    extension(AutoparkCarRarity rarity)
    {
        public RarityLook Look => rarity switch
        {
            AutoparkCarRarity.Legendary => RarityLook.Legendary,
            AutoparkCarRarity.Epic => RarityLook.Epic,
            _ => RarityLook.Rare,
        };
    }
}
