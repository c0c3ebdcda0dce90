namespace LiveOps;

/// <summary>What the backend can ask of the whole game.</summary>
public enum ApplicationUpdateType { None, TechWorks, ForceUpdate, GameLock, AppDowngrade, ForceProfile }
