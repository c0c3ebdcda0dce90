namespace Game;

/// <summary>How somebody goes about the way, by the animator's flags.</summary>
public enum WalkStyle { Walk, Run, Carry, Sad, Thoughtful, Torch }
