namespace Features;

/// <summary>A tumbleweed that crosses the road while no company wants in.</summary>
sealed class RollingWeed(Image picture) : Component
{
    const float Way = 1100, Size = 190;

    static readonly Trinket Weed = new("tumbleweed", mesh => Plants.Tumbleweed.AddTo(mesh, 0, 0));

    public static RollingWeed Make(Kit kit, Portraits portraits)
    {
        var picture = kit.Icon(portraits.Of(Weed), Size).At(Corner.Center);
        return Kit.Make("tumbleweed", new RollingWeed(picture), Size, Size).With(picture);
    }

    protected override void OnEnable()
    {
        _ = picture.SlideXTo(Way, 7).From(-Way).Ease(Ease.Linear).Forever().Unscaled().Link(Node);
        _ = picture.RotateLocalTo(Rotations.Euler(0, 0, -179), .8f).From(System.Numerics.Quaternion.Identity).Ease(Ease.Linear).Forever(Loop.Incremental).Unscaled().Link(Node);
    }

    protected override void OnDisable() => Runtime.Current.Tweens.Kill(picture.Transform);
}
