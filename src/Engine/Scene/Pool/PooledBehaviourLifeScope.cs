namespace Engine;

/// <summary>How long the instances of a pooled template are kept: as long as their scene, or as long as the game.</summary>
public enum PooledBehaviourLifeScope { Scene, Project }
