namespace Events;

/// <summary>What Scarlett has said in this visit. She doesn't repeat herself: when she has said it all, her face must do.</summary>
sealed class ScarlettLines
{
    /// <summary>Luck is what she sees most of.</summary>
    static readonly (string To, int Count)[] Reactions = [("successful_choice", 12), ("unsuccessful_choice", 6), ("leave_choice", 6), ("completion", 6)];

    readonly HashSet<string> _said = [];

    public void Forget() => _said.Clear();

    /// <returns>False when he has heard it.</returns>
    public bool IsNew(string line) => _said.Add(line);

    /// <returns>Null when she has nothing to add.</returns>
    public string? React(string to)
    {
        var line = Enumerable.Range(0, Reactions.Single(reaction => reaction.To == to).Count).Select(number => $"card_madness_{to}_{number}").Except(_said).ToList().RandomElement();
        return line is not null && IsNew(line) ? line : null;
    }
}
