namespace Events;

/// <summary>The save keys of what an event owes the player. Unlike his level there, these outlive the run.</summary>
sealed record LevelEventRecords(string Name) : IPrefKeySource
{
    public string Pass => $"{Name}EventPass";
    public string PassPlan => $"{Name}EventPassPlan";
    public string PassMoney => $"{Name}EventPassMoney";
    public string Races => $"{Name}EventRaces";

    IEnumerable<(string Name, PrefKeyType Type)> IPrefKeySource.Keys =>
        [(Pass, PrefKeyType.String), (PassPlan, PrefKeyType.String), (PassMoney, PrefKeyType.Double), (Races, PrefKeyType.String)];
}
