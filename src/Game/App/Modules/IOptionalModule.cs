namespace Game;

/// <summary>A module that a game may do without: the log says nothing when it isn't there.</summary>
public interface IOptionalModule : IGameModule;
