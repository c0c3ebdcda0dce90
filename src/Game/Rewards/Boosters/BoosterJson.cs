namespace Game;

/// <summary>The numbers are stored.</summary>
public enum BoosterType { GemMultiplier = 0 }

/// <summary>What is saved of one kind of booster.</summary>
sealed class BoosterJson
{
    public BoosterType Type = BoosterType.GemMultiplier;

    /// <summary>Empty until one was used.</summary>
    public string EndTime = "";

    /// <summary>Seconds that the running one had left at the last save. 0 in saves of earlier versions.</summary>
    public double SecondsLeft;

    public int Amount;

    /// <summary>Where each of those in stock came from, the oldest first.</summary>
    public List<string> Sources = [];
}
