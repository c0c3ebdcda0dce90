using R3;

namespace Game;

/// <summary>The state of one station.</summary>
public sealed class StationStat
{
    readonly ReactiveCollection<string> _assignedManagers = new();

    /// <summary>Raised just before a manager joins.</summary>
    public event Action<string>? ManagerAssigning;

    /// <summary>Raised just before a manager leaves.</summary>
    public event Action<string>? ManagerRemoving;

    /// <summary>0 is an empty lot, 1 and more a business.</summary>
    public ReactiveProperty<int> UpgradedLevelNumber { get; } = new();
    public ReactiveProperty<float> ProfitMultiplier { get; } = new(1);
    public ReactiveProperty<float> SpeedMultiplier { get; } = new(1);

    /// <summary>Seconds by which upgrades shorten a service.</summary>
    public ReactiveProperty<float> DurationOffset { get; } = new();

    /// <summary>One entry for each worker, in the order in which they were hired.</summary>
    public ReactiveCollection<int> EmployeeIndices { get; } = new();

    /// <summary>Whether the station collects its income without a tap.</summary>
    public ReactiveProperty<bool> AutoCollect { get; } = new();
    public ReactiveProperty<bool> ChestCollected { get; } = new();

    /// <summary>Set by the renovation, cleared when the player has seen what it brings.</summary>
    public ReactiveProperty<bool> RenovationVisited { get; } = new();
    public ReactiveProperty<bool> Renovated { get; } = new();
    public ReactiveProperty<float> ManagerProfitMultiplier { get; } = new(1);

    /// <summary>The ids of the assigned managers, by their places at the station.</summary>
    public IReadOnlyReactiveCollection<string> AssignedManagers => _assignedManagers;

    public void AddManagerToAssigned(string id)
    {
        ManagerAssigning?.Invoke(id);
        _assignedManagers.Add(id);
    }

    public void RemoveManagerFromAssigned(int index)
    {
        ManagerRemoving?.Invoke(_assignedManagers[index]);
        _assignedManagers.RemoveAt(index);
    }

    /// <summary>Does nothing when the manager works elsewhere.</summary>
    public void RemoveManagerFromAssigned(string id)
    {
        var index = _assignedManagers.IndexOf(id);
        if (index >= 0)
            RemoveManagerFromAssigned(index);
    }

    public void ReplaceAssignedManagerTo(int index, string id)
    {
        ManagerRemoving?.Invoke(_assignedManagers[index]);
        ManagerAssigning?.Invoke(id);
        _assignedManagers[index] = id;
    }

    public void ClearAssignedManagers()
    {
        foreach (var id in _assignedManagers)
            ManagerRemoving?.Invoke(id);
        _assignedManagers.Clear();
    }
}
