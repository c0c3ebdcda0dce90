using System.Numerics;

namespace Engine;

/// <summary>Chooses a number by dragging along the node's width.</summary>
public sealed class Slider : Component, IPressable, IDraggable
{
    float _value;

    public float Min { get; init; }
    public float Max { get; init; } = 1;

    /// <summary>The distance of two possible values; 0 allows all.</summary>
    public float Step { get; init; }

    public float Value
    {
        get => _value;
        set
        {
            var rounded = Step > 0 ? Min + MathF.Round((value - Min) / Step) * Step : value;
            rounded = Math.Clamp(rounded, Min, Max);
            if (_value == rounded)
                return;
            _value = rounded;
            ShowValue();
            Changed?.Invoke(rounded);
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Fraction => Max > Min ? (_value - Min) / (Max - Min) : 0;

    /// <summary>The part that shows how far the value is; it lies on the track and begins at its left end.</summary>
    public Rect? Bar { get; set; }

    /// <summary>The part that the player seems to hold.</summary>
    public Rect? Knob { get; set; }

    public event Action<float>? Changed;

    bool IDraggable.TakesPress => false;
    bool IDraggable.Accepts(Vector2 direction) => MathF.Abs(direction.X) >= MathF.Abs(direction.Y);
    void IPressable.OnPress(Pointer pointer) => Follow(pointer);
    void IPressable.OnRelease(Pointer pointer) { }
    void IDraggable.OnDrag(Pointer pointer) => Follow(pointer);

    protected internal override void OnEnable() => ShowValue();
    protected internal override void OnRectSizeChanged() => ShowValue();

    void Follow(Pointer pointer)
    {
        if (Group.IsInteractable(Node) && Rect.Width > 0)
            Value = Min + (Max - Min) * Math.Clamp((pointer.On(Rect).X - Rect.Min.X) / Rect.Width, 0, 1);
    }

    void ShowValue()
    {
        if (Bar is not null)
            (Bar.AnchorMin, Bar.AnchorMax) = (Vector2.Zero, new(Fraction, 1));
        Knob?.AnchorTo(new(Fraction, .5f));
    }
}
