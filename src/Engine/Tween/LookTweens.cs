using System.Numerics;

namespace Engine;

/// <summary>Tweens of what is seen and heard.</summary>
public static class LookTweens
{
    public static Tween<float> FadeTo(this IFadable graphic, float alpha, float duration) =>
        new(graphic, () => graphic.Alpha, value => graphic.Alpha = value, alpha, duration);

    public static Tween<Color> TintTo(this ITinted graphic, Color color, float duration) =>
        new(graphic, () => graphic.Color, value => graphic.Color = value, color, duration);

    public static Tween<float> ChangeTo(this Material material, string name, float end, float duration) =>
        new(material, () => material.GetFloat(name), value => material.Set(name, value), end, duration);

    public static Tween<Color> ChangeTo(this Material material, string name, Color end, float duration) =>
        new(material, () => material.GetColor(name), value => material.Set(name, value), end, duration);

    public static Tween<Vector4> ChangeTo(this Material material, string name, Vector4 end, float duration) =>
        new(material, () => material.GetVector(name), value => material.Set(name, value), end, duration);

    /// <summary>To another field of view, in degrees.</summary>
    public static Tween<float> ZoomTo(this VirtualCamera camera, float end, float duration) =>
        new(camera, () => camera.Lens.FieldOfView, value => camera.Lens = camera.Lens with { FieldOfView = value }, end, duration);
}
