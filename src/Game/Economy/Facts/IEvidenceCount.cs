namespace Game;

/// <summary>Counts the evidence for which the player has already taken his reward.</summary>
public interface IEvidenceCount
{
    int Collected { get; }
}
