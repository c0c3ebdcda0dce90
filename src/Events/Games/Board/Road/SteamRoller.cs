using System.Numerics;

namespace Events;

/// <summary>The steam roller, which moves as the road grows. Its engine always runs.</summary>
sealed class SteamRoller : Component
{
    const float Size = .82f;

    static readonly PersonLook Driver = Cast.Marlo with
    {
        Hat = Hat.HardHat, HatColor = 0xFF7A2E, Outfit = Outfit.Vest, Top = 0xFF7A2E, Accent = 0xFFE24A,
    };

    readonly Node _body = RollerModel.Body(), _driver = People.MakeCloseUp(Driver);
    readonly ParticleSystem _steam = Fx.Soot(.6f);
    readonly Node[] _drums = [.. RollerModel.Drums.Select((_, number) => RollerModel.Drum(number))];

    /// <summary>Whether it works, with steam.</summary>
    public bool IsWorking
    {
        set
        {
            if (value)
                _steam.Play();
            else
                _steam.Stop();
        }
    }

    /// <summary>The direction of its front.</summary>
    public Vector3 Heading { get; private set; } = -Vector3.UnitZ;

    /// <summary>Puts the roller at a point of a road, and turns its drums by the distance.</summary>
    public void Drive(Vector3 here, Vector3 ahead)
    {
        (var before, Heading) = (Transform.LocalPosition, Vector3.Normalize(ahead));
        Transform.LocalPosition = here + new Vector3(0, .06f, 0);
        Transform.LocalRotation = Rotations.Look(Heading) * Rotations.Yaw(-90);
        var way = Vector3.Dot(Transform.LocalPosition - before, Heading);
        foreach (var (number, drum) in _drums.Index())
            drum.Transform.LocalRotation *= Rotations.Euler(0, 0, -float.RadiansToDegrees(way / RollerModel.Drums[number].Radius / Size));
    }

    protected override void OnCreate()
    {
        foreach (var (number, drum) in _drums.Index())
        {
            var (ahead, radius) = RollerModel.Drums[number];
            drum.Transform.LocalPosition = new Vector3(ahead, radius, 0) * Size;
            drum.Transform.LocalScale = new(Size);
        }
        _body.Transform.LocalScale = new(Size);
        _driver.Transform.LocalRotation = Rotations.Yaw(130);
        _driver.Transform.LocalScale = new(1.02f);
        _steam.StartColor = (Color.Hex(0xDCE4F4), Color.White);
        var chimney = new Node("chimney") { _steam };
        chimney.Transform.LocalPosition = new Vector3(.55f, 1.7f, .28f) * Size;
        Node.Add(_body, _driver, chimney);
        Node.Add(_drums);
    }

    protected override void OnEnable()
    {
        _driver.Require<FaceEmotionController>().SetEmotionImmediate(Mood.Grin.Id);
        _driver.Require<Animator>().SetTrigger("Sit");
    }

    protected override void OnUpdate()
    {
        var shake = MathF.Sin((float)(Clock.UnscaledTime * 31 % MathF.Tau)) * .012f;
        _body.Transform.LocalPosition = new(0, shake, 0);
        _driver.Transform.LocalPosition = new(-.52f, .74f + shake, -.18f);
    }
}
