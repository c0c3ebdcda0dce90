namespace Game;

/// <summary>What is wrong with a balance document. With an error in it, the game doesn't use the document.</summary>
public sealed class BalanceReport
{
    readonly List<string> _errors = [], _warnings = [];

    public IReadOnlyList<string> Errors => _errors;
    public IReadOnlyList<string> Warnings => _warnings;
    public bool HasErrors => _errors.Count > 0;

    public void AddError(string message) => _errors.Add(message);
    public void AddWarning(string message) => _warnings.Add(message);

    /// <summary>Adds the error unless the condition holds. Returns the condition, for checks that build on it.</summary>
    public bool Require(bool isSo, string error)
    {
        if (!isSo)
            AddError(error);
        return isSo;
    }

    /// <summary>
    /// Refuses a document as a whole unless the condition holds: it is for another version of the game, or its parts only work together.
    /// </summary>
    /// <exception cref="InvalidDataException">The condition doesn't hold.</exception>
    public static void Insist(bool isSo, string error)
    {
        if (!isSo)
            throw new InvalidDataException(error);
    }

    /// <summary>Adds an error for each reward that would grant nothing.</summary>
    public void CheckRewards(IEnumerable<RewardData> rewards, string owner) =>
        _errors.AddRange(from reward in rewards where reward.Problem is not null select $"a reward of {owner} {reward.Problem}");

    /// <summary>Warns of each reward that would grant nothing, where the others are given without it.</summary>
    public void WarnOfRewards(IEnumerable<RewardData> rewards, string owner) =>
        _warnings.AddRange(from reward in rewards where !reward.IsEmpty && reward.Problem is not null select $"a reward of {owner} {reward.Problem}");

    /// <summary>Adds an error for each upgrade that a level with these stations couldn't sell.</summary>
    public void CheckUpgrades(IEnumerable<LevelUpgradeCsvData> rows, IReadOnlyList<StationId> stations, string place) =>
        _errors.AddRange(from row in rows.Index() let problem = row.Item.GetProblem(stations) where problem is not null
            select $"{place}: upgrade {row.Index} {problem}");

    /// <exception cref="InvalidDataException">There are errors; the message names them all.</exception>
    public void ThrowIfErrors()
    {
        if (HasErrors)
            throw new InvalidDataException(ToString());
    }

    public override string ToString() => string.Join("; ", _errors);
}
