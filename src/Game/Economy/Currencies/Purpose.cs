namespace Game;

/// <summary>What the player pays for, in the event log's words. Each word that is left out is the same as the one before it.</summary>
/// <param name="cause">Only told of gems, like what can be set besides.</param>
public sealed class Purpose(string cause, string? source = null, string? detail = null)
{
    public string Cause => cause;
    public string Source => source ?? cause;
    public string Detail => detail ?? Source;

    /// <summary>How much of it the player gets.</summary>
    public double Amount { get; init; } = 1;

    /// <summary>Which step of a discount holds; 0 for none.</summary>
    public int Sale { get; init; }

    /// <summary>The kind of goods, where the source isn't its name.</summary>
    public string ItemType { get => field ?? Source; init; }
}
