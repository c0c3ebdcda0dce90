using System.Numerics;

namespace Game;

/// <summary>A coin over a car that has paid. A tap takes the money.</summary>
public sealed class CarStationCollectionPin : Component
{
    const float PopTime = .3f, BobTime = 1.2f, Bob = 9;

    Button _button;

    public event Action? Clicked;

    /// <summary>Where the coin is seen.</summary>
    public Transform VisualCenter => _button.Transform;

    public static CarStationCollectionPin Make(Kit kit, Sprite coin)
    {
        var pin = new CarStationCollectionPin { _button = kit.Pin(coin) };
        pin._button.Clicked += () => pin.Clicked?.Invoke();
        var sign = WorldSign.Of(WorldObjectRenderType.CarPin, pin._button);
        sign.Node.Add(pin);
        sign.Node.ActiveSelf = false;
        return pin;
    }

    public void Show(Vector3 tip)
    {
        Node.Require<WorldSign>().Place = tip;
        Node.ActiveSelf = true;
        (_button.Transform.LocalScale, _button.Transform.LocalPosition) = (Vector3.Zero, Vector3.Zero);
        _ = _button.ScaleTo(1, PopTime).Ease(Ease.OutBack).Link(Node);
        _ = _button.MoveLocalYTo(Bob, BobTime / 2).Ease(Ease.InOutSine).Forever(Loop.BackAndForth).Link(Node);
    }

    public void Hide() => Node.ActiveSelf = false;
}
