using System.Numerics;
using SkiaSharp;
using static Art.Inking;

namespace Features;

/// <summary>Early morning beside the road: somebody has written.</summary>
sealed class MailScene(ModelView view, Node letters, Node lid, Node flag, Node mailman) : Component
{
    /// <summary>What a letter takes of a window that lies, with the air beside it.</summary>
    public const float Column = 1366;

    const float MetresPerUnit = 6.31f / 1320, Home = 1.25f, Away = 9;

    static readonly Quaternion LidClosed = Quaternion.Identity, FlagDown = Rotations.Euler(88, 0);

    /// <summary>Where its lid is in a window that lies, from the upper right corner.</summary>
    public Vector2 Mailbox => view.Seen(new(-1, 1.1f, .6f)) - Rect.Size / 2;

    protected override void OnEnable() => OnRectSizeChanged();

    /// <summary>A wider window shows more of the desert. In one that lies, all happens beside the letter, and is nearer.</summary>
    protected override void OnRectSizeChanged()
    {
        const float nearest = .003f, company = 5.2f;
        var lies = Lying.IsNow;
        var metres = lies ? Math.Max(nearest, company / (Rect.Width - Column)) : MetresPerUnit;
        (view.Width, view.Middle, view.Pitch) = (Rect.Width * metres, lies ? new(Column / 2 * metres - .1f, .35f, 0) : new(0, -3.2f, 0), lies ? 5 : 10.5f);
    }

    /// <summary>The mailbox as it is when everything has been taken out.</summary>
    public void Rest()
    {
        letters.ActiveSelf = mailman.ActiveSelf = false;
        flag.Transform.LocalRotation = FlagDown;
    }

    /// <summary>The flag goes up, the lid falls open.</summary>
    public void Open()
    {
        mailman.Transform.LocalPosition = mailman.Transform.LocalPosition with { X = Home };
        mailman.Transform.LocalRotation = Rotations.Yaw(236);
        Gait = 0;
        (lid.Transform.LocalRotation, flag.Transform.LocalRotation) = (LidClosed, FlagDown);
        new Sequence(this).Unscaled()
            .Join(flag.RotateLocalTo(Quaternion.Identity, .35f).Ease(Ease.OutBack))
            .Insert(.2, lid.RotateLocalTo(Rotations.Euler(-104, 0), .4f).Ease(Ease.OutBounce));
    }

    /// <summary>All gifts are taken out: the flag drops, and the coyote trots off.</summary>
    public void Leave()
    {
        Gait = 3;
        new Sequence(this).Unscaled()
            .Join(flag.RotateLocalTo(FlagDown, .4f).Ease(Ease.OutBounce))
            .Join(mailman.RotateLocalTo(Rotations.Yaw(268), .3f))
            .Join(mailman.MoveLocalXTo(Away, 4).Ease(Ease.InQuad));
    }

    float Gait { set => mailman.Require<Animator>().SetFloat("Speed", value); }
}

static partial class MailParts
{
    /// <summary>Lays out the desert beside the frames, so that a letter opens at once.</summary>
    public static Task Prepare() => Background.Run(() => Desert.Mesh);

    static readonly Lighting Dawn = Lighting.GoldenHour with
    {
        ToSun = new(-.7f, .5f, .8f), Haze = new(1, .8f, .52f), HazeAmount = .5f, HazeStart = 40, HazeEnd = 190, Surfaces = new(.86f),
    };

    public static MailScene MailScene(this Kit kit)
    {
        var box = RoadsideMailbox.Box.Moving();
        box.Transform.LocalPosition = new(-1.25f, -.18f, 0);
        box.Transform.LocalRotation = Rotations.Yaw(26);
        var (letters, lid, flag, mailman) = (RoadsideMailbox.Letters.Moving(), RoadsideMailbox.Lid.Moving(), RoadsideMailbox.Flag.Moving(), Mailman.Make());
        (lid.Transform.LocalPosition, flag.Transform.LocalPosition) = (RoadsideMailbox.Hinge, RoadsideMailbox.FlagPin);
        box.Add(letters, lid, flag);
        mailman.Transform.LocalPosition = new(1.25f, -1.2f, -.2f);
        mailman.Transform.LocalScale = new(1.25f);
        var view = new ModelView(new("morning") { Desert.Standing(), box, mailman })
        {
            Lighting = Dawn, FieldOfView = 26, Detail = 1,
        };
        return Make("mail scene", new MailScene(view, letters, lid, flag, mailman)).Fill().With(kit.Surface(Morning).Fill(), Make("desert", view).Fill());
    }

    static readonly (float X, float Z, float Wide, float High, int Seed)[] Mesas =
        [(-15, -70, 7, 4.6f, 3), (16, -74, 9, 5.4f, 4), (-30, -90, 11, 6, 7), (31, -92, 10, 5, 9), (1.5f, -110, 8, 3.4f, 5)];

    static readonly Prop Desert = new("morning desert", mesh =>
    {
        var land = Land.Nevada;
        mesh.Box(new(0, -1.5f, -55), new(400, .3f, 170), land.Ground, 0);
        foreach (var (x, z, wide, high, seed) in Mesas)
            using (mesh.At(x, -1.3f, z))
                Rocks.Mesa(mesh, land, wide, 6, high, seed);
        // As far as the widest window shows, and nothing before the letter.
        var random = new Random(12);
        for (var i = 0; i < 130; i++)
        {
            var (x, z) = ((random.NextSingle() - .5f) * 70, -3 - random.NextSingle() * 36);
            var props = i % 3 == 0 ? land.Trees : i % 3 == 1 ? land.Bushes : land.Stones;
            if (MathF.Abs(x) > 2.6f || z < -14)
                props[random.Next(props.Count)].AddTo(mesh, x, z, random.Next(360), .55f + random.NextSingle() * .4f, -1.22f);
        }
        mesh.Front();
    });

    /// <summary>The sky, and below it the sand that is too near for the camera.</summary>
    static readonly Sprite Morning = new("morning sky", new(64, 1024, (canvas, size) =>
    {
        using var colors = SKShader.CreateLinearGradient(new(0, 0), new(0, size.Height),
            [Tone(0x7A6AE0), Tone(0xFFA88A), Tone(0xFFD890), Tone(0xFFE2A0), Tone(0xE5B563), Tone(0xE5B563)], [0, .15f, .24f, .3f, .5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = colors, IsDither = true };
        canvas.DrawPaint(paint);
    }) { Detail = 1 });
}
