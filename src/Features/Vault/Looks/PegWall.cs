namespace Features;

/// <summary>A wall of boards with holes in rows, as large as it has to be. Its light can take the colour of what hangs there.</summary>
sealed class PegWall(RawImage holes, Image light, Image newLight) : Component
{
    const float HoleDistance = 44;

    public void Shine(Sprite sprite) => (light.Sprite, newLight.Alpha) = (sprite, 0);

    /// <summary>Fades to another light.</summary>
    public Tween ShineLike(Sprite sprite, float duration) => newLight.FadeTo(1, duration).FromAtStart(0).Ease(Ease.Linear)
        .OnStart(() => newLight.Sprite = sprite).OnComplete(() => Shine(sprite));

    protected override void OnEnable() => OnRectSizeChanged();
    protected override void OnRectSizeChanged() => holes.Uv = (default, Rect.Size / HoleDistance);
}

static partial class VaultParts
{
    public static PegWall PegWall(this Kit kit, Sprite light)
    {
        var (now, next) = (kit.Surface(light).Fill(), kit.Surface(light).Fill());
        next.Alpha = 0;
        var holes = Make("holes", new RawImage(VaultSurfaces.Hole) { TakesTaps = false }).Fill();
        return Make("wall", new PegWall(holes, now, next)).Fill().With(now, next, holes);
    }
}
