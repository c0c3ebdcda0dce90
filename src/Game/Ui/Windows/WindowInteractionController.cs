namespace Game;

/// <summary>Which of its actions a window allows at the moment. At first, all.</summary>
public sealed class WindowInteractionController<TAction> where TAction : struct, Enum
{
    readonly HashSet<TAction> _locked = [];

    public bool IsUnlocked(TAction action) => !_locked.Contains(action);
    public void LockInteraction(TAction action) => _locked.Add(action);
    public void UnlockInteraction(TAction action) => _locked.Remove(action);
    public void LockAll() => _locked.UnionWith(Enum.GetValues<TAction>());
    public void UnlockAll() => _locked.Clear();
}
