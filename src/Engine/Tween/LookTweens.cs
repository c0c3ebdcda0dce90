namespace Engine;

/// <summary>Tweens of what is seen and heard.</summary>
public static class LookTweens
{
    public static Tween<float> FadeTo(this IFadable graphic, float alpha, float duration) =>
        new(graphic, () => graphic.Alpha, value => graphic.Alpha = value, alpha, duration);

    public static Tween<Color> TintTo(this ITinted graphic, Color color, float duration) =>
        new(graphic, () => graphic.Color, value => graphic.Color = value, color, duration);

    public static Tween<Color> ChangeTo(this Material material, string name, Color end, float duration) =>
        new(material, () => material.GetColor(name), value => material.Set(name, value), end, duration);
}
