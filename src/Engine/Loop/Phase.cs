namespace Engine;

/// <summary>The steps of a frame, in their order.</summary>
public enum Phase
{
    Input,
    FixedUpdate,
    Update,
    Waits,
    Tweens,
    LateUpdate,
    Destruction,
    Layout,
    BeforeDraw,
    Draw,
    EndOfFrame,
}
