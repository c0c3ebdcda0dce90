namespace Game;

/// <summary>Why a window opened.</summary>
public enum WindowOpenSource { AutoStart, AutoTrigger, Manual }
