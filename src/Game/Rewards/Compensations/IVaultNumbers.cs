namespace Game;

/// <summary>What it takes to work out the vault's progress from its cards. The vault registers it with the services of the run.</summary>
public interface IVaultNumbers
{
    /// <summary>Each card's key in the save, and the copies that lead from each of its levels to the next.</summary>
    IEnumerable<(string Key, IReadOnlyList<int> UpgradeAmounts)> Cards { get; }

    /// <summary>Cards that each step of the vault's evolution takes.</summary>
    IReadOnlyList<int> EvolutionSteps { get; }
}
