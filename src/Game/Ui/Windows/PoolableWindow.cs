namespace Game;

/// <summary>A window that stands at a building. When one opens, all others of this kind close.</summary>
public abstract class PoolableWindow : Window;
