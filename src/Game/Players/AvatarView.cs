namespace Game;

/// <summary>A player's face in its frame. A hat may reach over the upper edge.</summary>
public sealed class AvatarView : Component
{
    Portraits _portraits;
    (Avatar Face, ProfileFrame Frame) _shown = (Avatars.Start, ProfileFrames.Default);

    internal Image Ground { get; init; }
    internal Image Back { get; init; }
    internal Image Front { get; init; }
    internal Node Sitting { get; init; }
    internal bool IsAlive { get; init; }

    void Construct(Portraits portraits) => _portraits = portraits;

    public AvatarView Show(PublicProfile player) => Show(Avatars.Of(player._avt), ProfileFrames.Of(player._frm));

    public AvatarView Show(Avatar face, ProfileFrame frame)
    {
        var isOther = face != _shown.Face;
        _shown = (face, frame);
        if (_portraits is not null)
            Fill(isOther);
        return this;
    }

    protected override void OnCreate() => Fill(isOther: true);

    void Fill(bool isOther)
    {
        var (face, frame) = _shown;
        (Back.Sprite, Front.Sprite) = (frame.Back, frame.Front);
        if (!isOther)
            return;
        Ground.Sprite = Surfaces.Window(face.Colors, new(368, 448), 30);
        var (kit, scale) = (new Kit(), Rect.Width / ProfileFrames.Width);
        Sitting.DestroyChildren();
        Sitting.Add(IsAlive
            ? kit.Bust(face.Look).Sized(594 * scale, 594 * scale).At(Corner.Bottom, 6 * scale, -30 * scale)
            : kit.Icon(_portraits.Of(face.Look), 490 * scale).At(Corner.Bottom, 0, -6 * scale));
    }
}

partial class Kit
{
    /// <summary>A player's face in the chosen frame, a fifth higher than wide.</summary>
    /// <param name="isAlive">For the one large face of a screen; the others are pictures.</param>
    public AvatarView Avatar(float width, bool isAlive = false)
    {
        var scale = width / ProfileFrames.Width;
        var (ground, back, front) = (Surface().Fill(), Surface().Fill(), Surface().Fill());
        var sitting = Node.Ui("sitting").Fill();
        sitting.Add(new Mask { Reach = new(0, 260 * scale, 0, 0) });
        var window = Node.Ui("window").Fill(new(ProfileFrames.Side * scale)).With(ground, sitting);
        return Make("avatar", new AvatarView { Ground = ground, Back = back, Front = front, Sitting = sitting, IsAlive = isAlive },
            width, ProfileFrames.Height * scale).With(back, window, front);
    }
}
