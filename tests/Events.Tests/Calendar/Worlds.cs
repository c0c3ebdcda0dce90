namespace Events.Tests;

/// <summary>The events with levels of their own, for tests in which others stand in for them.</summary>
sealed class Worlds(string module) : IStandIn
{
    public static IGameModule[] Absent => [.. new[] { "TanksLevel", "StarCityLevel", "SwampLevel", "HarborLevel", "QuarryLevel", "CardMadnessModule" }.Select(name => new Worlds(name))];

    public string Module => module;
}
