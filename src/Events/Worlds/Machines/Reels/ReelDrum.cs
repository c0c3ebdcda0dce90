namespace Events;

using static SpinningSlotMachineItemType;

/// <summary>Six pictures on a drum. The one that looks at the player counts.</summary>
sealed class ReelDrum : Component
{
    /// <summary>Each picture is there about as often as it comes.</summary>
    static readonly SpinningSlotMachineItemType[] Faces = [Soft, Hard, Soft, GlobalUpgrade, Soft, Hard];

    const float FaceTurn = 360f / 6;

    static readonly Color Paper = Color.Hex(0xFFFDF4);

    readonly Node _drum;

    public ReelDrum(ReelLook look) => _drum = Stages.Model($"{look.Name} drum", mesh => Build(mesh, look)).Placed(shadow: false);

    /// <summary>In degrees.</summary>
    float Turn
    {
        get;
        set
        {
            field = value;
            _drum.Transform.LocalRotation = Rotations.Euler(value, 0);
        }
    }

    public void Show(SpinningSlotMachineItemType picture) => Turn = Array.IndexOf(Faces, picture) * FaceTurn;

    /// <param name="rounds">Whole turns until the drum stops.</param>
    public Task Spin(SpinningSlotMachineItemType picture, int rounds, float seconds, CancellationToken token)
    {
        Turn %= 360;
        var end = rounds * 360 + Array.IndexOf(Faces, picture) * FaceTurn;
        return Tween.Between(Turn, end, seconds, now => Turn = now, this).Ease(Ease.OutBackBy(.6)).Link(Node).Wait(token);
    }

    protected override void OnCreate() => Node.Add(_drum);

    static void Build(MeshBuilder mesh, ReelLook look)
    {
        // A side of a hexagon is as long as its radius.
        var (width, side) = (look.Reel.Width, look.Reel.Radius);
        var (near, size) = (side * MathF.Sqrt(3) / 2, Math.Min(width, side) * .92f);
        foreach (var (number, picture) in Faces.Index())
            using (mesh.At(pitch: number * FaceTurn))
            {
                var sign = IconSigns.Of(picture switch
                {
                    Soft => look.Money,
                    Hard => Icon.Gem,
                    _ => Upgrade,
                }, Paper);
                mesh.Flat(Side.Upright(new(0, -side / 2, near), width, side), Finish.Sign(Paper))
                    .Picture(Side.Upright(new(0, -size / 2, near + .01f), size, size), sign.UpperLeft, sign.LowerRight, Finish.Sign(0xFFFFFF));
            }
    }

    static Sprite Upgrade { get; } = Icon.Draw(canvas =>
    {
        canvas.Part(Shape.Box(14, 38, 72, 54, 6), 0x8BEA5C, 0x2FA83C);
        canvas.Part(Shape.Box(8, 24, 84, 22, 6), 0xB4F47E, 0x4CC04A);
        canvas.Part(Shape.Path("M50 42 L72 64 H59 V84 H41 V64 H28 Z", 2), 0xFFFFFF, 0xE4F4DC, outline: 4, bevel: 2);
    });
}
