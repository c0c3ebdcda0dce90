namespace Game;

/// <summary>How much of the evidence on the player's way he has been paid for.</summary>
public interface IEvidenceCount
{
    int Collected { get; }
}
