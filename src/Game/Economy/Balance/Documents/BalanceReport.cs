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

    /// <summary>An error for each that would grant nothing.</summary>
    public void CheckRewards(IEnumerable<RewardData> rewards, string owner) =>
        _errors.AddRange(from reward in rewards where reward.Problem is not null select $"a reward of {owner} {reward.Problem}");
}
