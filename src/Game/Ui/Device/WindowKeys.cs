using Engine;

namespace Game;

/// <summary>
/// Keys for the topmost window. Escape, the mouse's back button and the gamepad's right one do what its close button does, Enter does what its main
/// button does, and Space is a tap anywhere, where a window waits for one.
/// </summary>
sealed class WindowKeys(BaseUI ui) : Component
{
    protected override void OnUpdate()
    {
        var input = Runtime.Current.Input;
        if (input.IsPressed(Key.Escape) || input.IsPressed(MouseButton.Back) || input.IsPressed(GamepadButton.East))
            ui.GoBack();
        else if (input.IsPressed(Key.Enter))
            ui.Confirm();
        else if (input.IsPressed(Key.Space))
            ui.TapAnywhere();
    }
}
