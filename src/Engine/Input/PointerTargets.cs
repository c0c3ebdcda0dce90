using System.Numerics;

namespace Engine;

/// <summary>Feels fingers on its node or on what is inside. A press ends with a release, or with a cancellation if something took it over.</summary>
public interface IPressable
{
    void OnPress(Pointer pointer);

    /// <summary>In every frame between press and release.</summary>
    void OnMove(Pointer pointer) { }

    /// <summary>Comes before the click, and also when the finger has left the node.</summary>
    void OnRelease(Pointer pointer);
    void OnCancel(Pointer pointer) => OnRelease(pointer);
}

/// <summary>Hears when a finger is lifted over what it came down on.</summary>
public interface IClickable
{
    void OnClick(Pointer pointer);
}

/// <summary>Follows a finger that moves.</summary>
public interface IDraggable
{
    /// <summary>True: what was pressed inside is let go, so that scrolling over a button doesn't click it.</summary>
    bool TakesPress => false;

    /// <summary>Whether a finger that sets off in this direction is meant. If not, it is offered further up.</summary>
    bool Accepts(Vector2 direction) => true;

    /// <summary>At the press, which may become a drag.</summary>
    void OnDragPossible(Pointer pointer) { }
    void OnDragBegin(Pointer pointer) { }
    void OnDrag(Pointer pointer);
    void OnDragEnd(Pointer pointer) { }
}

/// <summary>Moves with the wheel while the mouse is over it.</summary>
public interface IScrollable
{
    /// <summary>False: it can't move that way, and something further up is asked.</summary>
    /// <param name="way">How far the content is to be seen further right and further up, in pixels.</param>
    bool OnScroll(Vector2 way);
}
