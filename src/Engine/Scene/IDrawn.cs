namespace Engine;

/// <summary>Marks components that only show something: a copy of an object keeps them, and leaves out its behaviour.</summary>
public interface IDrawn;
