namespace Events;

/// <summary>Remembers what Scarlett has said in this visit, so that she doesn't repeat herself before she has said everything.</summary>
sealed class ScarlettLines
{
    /// <summary>How many phrases she has for each occasion.</summary>
    static readonly (string To, int Count)[] Reactions = [("successful_choice", 12), ("unsuccessful_choice", 6), ("leave_choice", 6), ("completion", 6)];

    readonly HashSet<string> _said = [];

    public void Forget() => _said.Clear();

    /// <returns>False when she has said it before.</returns>
    public bool IsNew(string line) => _said.Add(line);

    /// <returns>A phrase for the occasion.</returns>
    public string React(string to)
    {
        var phrases = Enumerable.Range(0, Reactions.Single(reaction => reaction.To == to).Count).Select(number => $"card_madness_{to}_{number}").ToArray();
        if (phrases.All(_said.Contains))
            _said.ExceptWith(phrases);
        var line = phrases.Except(_said).ToList().RandomElement()!;
        _said.Add(line);
        return line;
    }
}
