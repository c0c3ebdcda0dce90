using Engine;

namespace Game;

/// <summary>Escape, the mouse's back button and the gamepad's right one do what the close button of the topmost window does.</summary>
sealed class BackKey(BaseUI ui) : Component
{
    protected override void OnUpdate()
    {
        var input = Runtime.Current.Input;
        if (input.IsPressed(Key.Escape) || input.IsPressed(MouseButton.Back) || input.IsPressed(GamepadButton.East))
            ui.GoBack();
    }
}
