using System.Numerics;

namespace Game;

/// <summary>A thing in the world that can be tapped. It stands on the node of its collider.</summary>
public interface IMouseClickable
{
    RaycastPriority Priority { get; }
    void OnPointerDown() { }

    /// <summary>The finger was lifted over it without having wandered about.</summary>
    void OnPointerUp() { }

    /// <summary>In every frame in which the finger that came down here is still here, with the point that it touches.</summary>
    void OnPointerMove(Vector3 point) { }
}
