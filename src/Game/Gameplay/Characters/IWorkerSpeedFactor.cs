namespace Game;

/// <summary>Makes all workers faster. Every feature that does so registers one; it is asked whenever a worker sets off.</summary>
public interface IWorkerSpeedFactor
{
    float Factor { get; }
}
