using System.Numerics;

namespace Engine;

/// <summary>A picture of a plant or a flag that bends in the wind, more towards its top. The shader moves it, so it is painted only once.</summary>
public sealed class UIWindSway : Graphic
{
    const int Bands = 6;
    const float BendPower = 3, ReferenceHeight = 576;

    /// <summary>Steps of the golden ratio keep any number of neighbours out of step.</summary>
    const float PhaseStep = .6180339f;

    static readonly Material Wind = new("ui_sway");

    readonly Sprite _sprite;

    public UIWindSway(Sprite sprite) => (_sprite, Material, TakesTaps) = (sprite, Wind, false);

    protected internal override void Paint(Painter painter)
    {
        var (amplitude, phase) = (painter.Size.Y / ReferenceHeight, Node.SiblingIndex * PhaseStep % 1);
        Span<Vector2> sways = stackalloc Vector2[Bands + 1];
        for (var i = 0; i <= Bands; i++)
            sways[i] = new(amplitude * MathF.Pow(1 - (float)i / Bands, BendPower), phase);
        painter.DrawInBands(_sprite, sways);
    }
}
