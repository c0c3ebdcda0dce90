namespace Events.Tests;

/// <summary>Leaves out the module of an event.</summary>
sealed class Worlds(string module) : IStandIn
{
    /// <summary>Leaves out all events with a level, for tests in which another event replaces them and the card game.</summary>
    public static IGameModule[] Absent =>
        [.. GameModules.Make<ILevelEventModule>().Select(world => new Worlds(world.GetType().Name)), new Worlds("CardMadnessModule")];

    public string Module => module;
}
