namespace Game;

/// <summary>Knows which business could do with another car.</summary>
public interface ICarRouter
{
    /// <summary>The kind of business that the next car is meant for.</summary>
    StationType GetPredefinedStationType();
}
