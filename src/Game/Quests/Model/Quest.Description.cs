namespace Game;

/// <summary>How a quest is shown.</summary>
public abstract partial class Quest
{
    /// <summary>In the player's language.</summary>
    public string Description => TextKey.ForAmount(RequiredAmount).Localized(GetString(RequiredAmount), SubjectName);

    /// <summary>How it is done, for a quest that has no place to lead to. Empty where that goes without saying.</summary>
    public string Hint => $"quest_{Definition.Type}_hint".Localized();

    /// <summary>"3/10".</summary>
    public string ProgressText => GetProgressText(GainedAmount);

    public virtual Sprite Icon => QuestKind.All[Definition.Type].Picture;

    /// <summary>Of the tile behind the icon.</summary>
    public Tones Tones => QuestKind.All[Definition.Type].Tones;

    /// <summary>Where the player can work on it.</summary>
    public virtual QuestPlace Place => QuestPlace.None;

    /// <summary>Its text takes the goal as {0} and <see cref="SubjectName"/> as {1}.</summary>
    protected virtual string TextKey => $"quest_{Definition.Type}";

    protected virtual string SubjectName => Definition.Subject.LocalizedOrTerm();

    public string GetProgressText(double gained) => $"{GetString(Math.Min(gained, RequiredAmount))}/{GetString(RequiredAmount)}";

    /// <summary>Whole amounts are written out: each customer shall move the number, and nobody says "1.05K customers".</summary>
    protected virtual string GetString(double amount) => double.IsInteger(amount) ? $"{amount:0}" : amount.AmountText(2);
}
