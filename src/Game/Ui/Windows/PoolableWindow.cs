namespace Game;

/// <summary>A window that stands at a building. Opening one closes the others.</summary>
public abstract class PoolableWindow : Window;
