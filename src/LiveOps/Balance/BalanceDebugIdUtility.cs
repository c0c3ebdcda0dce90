using System.Text.RegularExpressions;

namespace LiveOps;

/// <summary>The id of a tester's own events, with a branch of the balance behind it if he wants one: "ann@new-prices".</summary>
public static partial class BalanceDebugIdUtility
{
    const char Separator = '@';

    public static bool IsBranchIdValid(string? branchId) => branchId != null && BranchId().IsMatch(branchId);

    public static string? Compose(string? isolatedId, string? branchId)
    {
        if (string.IsNullOrEmpty(branchId)) return isolatedId;
        if (string.IsNullOrEmpty(isolatedId)) throw new ArgumentException("Debug balance branch requires isolated event debug id", nameof(isolatedId));
        if (!IsBranchIdValid(branchId)) throw new ArgumentException($"Invalid debug balance branch id: '{branchId}'", nameof(branchId));
        return $"{isolatedId}{Separator}{branchId}";
    }

    public static string? GetBranchId(string? eventDebugId) =>
        eventDebugId?.LastIndexOf(Separator) is > 0 and var at && eventDebugId[(at + 1)..] is var branch && IsBranchIdValid(branch) ? branch : null;

    public static string? GetIsolatedId(string? eventDebugId) =>
        GetBranchId(eventDebugId) is { } branch ? eventDebugId![..^(branch.Length + 1)] : eventDebugId;

    [GeneratedRegex(@"^[a-z0-9-]{1,24}\z")]
    private static partial Regex BranchId();
}
