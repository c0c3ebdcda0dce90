using System.Numerics;

namespace Engine;

/// <summary>
/// The sun of a level, shining along its node's forward direction. While it is switched off there is only the light of the
/// sky; a level without one has the sun of its <see cref="Lighting"/>.
/// </summary>
public sealed class SunLight : Component
{
    Lighting? _place, _light;

    public float Intensity { get; set; } = 1;
    public Color Color { get; set; } = Color.White;

    protected internal override void OnCreate() => Runtime.Current.World.Suns.Add(this);
    protected internal override void OnDestroy() => Runtime.Current.World.Suns.Remove(this);

    internal Lighting Light(Lighting place)
    {
        var strength = IsRunning ? Intensity : 0;
        var sun = place.Sun * new Vector3(Color.R, Color.G, Color.B) * strength;
        var toSun = -Transform.Forward;
        if (_place != place || _light is null || _light.Sun != sun || _light.ToSun != toSun)
            (_place, _light) = (place, place with { ToSun = toSun, Sun = sun });
        return _light;
    }
}
