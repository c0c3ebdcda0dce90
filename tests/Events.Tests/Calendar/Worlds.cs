namespace Events.Tests;

/// <summary>A module of an event that stays away.</summary>
sealed class Worlds(string module) : IStandIn
{
    /// <summary>All events with a level of their own, for tests in which another one stands in for them and for the card table.</summary>
    public static IGameModule[] Absent =>
        [.. GameModules.Make<ILevelEventModule>().Select(world => new Worlds(world.GetType().Name)), new Worlds("CardMadnessModule")];

    public string Module => module;
}
