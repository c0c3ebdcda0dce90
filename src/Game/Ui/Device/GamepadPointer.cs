using System.Numerics;

namespace Game;

/// <summary>Shows where a gamepad points, while one is used.</summary>
sealed class GamepadPointer(Image hand) : Component
{
    bool _isPressed;

    protected override void OnUpdate()
    {
        var (input, cursor) = (Runtime.Current.Input, Runtime.Current.Input.Source as GamepadCursor);
        hand.Node.ActiveSelf = cursor is { IsActive.Value: true };
        if (!hand.Node.ActiveSelf)
            return;
        hand.Rect.AnchoredPosition = cursor!.Position / CanvasScale.For(Runtime.Current.Screen.Size);
        if (_isPressed == input.IsHeld(MouseButton.Left))
            return;
        _isPressed = !_isPressed;
        hand.Transform.KillTweens();
        hand.ScaleTo(_isPressed ? .8f : 1, .1f).Unscaled();
    }
}

partial class Kit
{
    internal Node GamepadPointer()
    {
        var hand = Icon(Art.Icon.Hand, 130).At(Corner.BottomLeft);
        // The hand turns and grows around the tip of its finger.
        hand.Rect.Pivot = new Vector2(.36f, .94f);
        var pointer = Make("gamepad", new GamepadPointer(hand)).Fill().With(hand);
        // Payments and commercials lie over all windows, and are pointed at, too.
        pointer.Node.Add(new Canvas { Order = 1000 });
        return pointer;
    }
}
