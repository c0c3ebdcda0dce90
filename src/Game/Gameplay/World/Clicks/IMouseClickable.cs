using System.Numerics;

namespace Game;

/// <summary>A thing in the world that can be tapped. It stands on the node of its collider.</summary>
public interface IMouseClickable
{
    RaycastPriority Priority { get; }
    void OnPointerDown() { }

    /// <summary>The finger was lifted over the thing without having wandered about.</summary>
    void OnPointerUp() { }

    /// <summary>Called in every frame in which the finger that came down on the thing is still on it, with the point that it touches.</summary>
    void OnPointerMove(Vector3 point) { }
}
