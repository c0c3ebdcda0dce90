namespace LiveOps;

/// <summary>What the rules of remote values may ask about the player.</summary>
public interface IFeatureAttributes
{
    /// <summary>Decides his variants, the same on every start.</summary>
    Guid UserId { get; }

    /// <summary>A text, a number or a flag; null when it is unknown.</summary>
    object? Get(string name);
}
