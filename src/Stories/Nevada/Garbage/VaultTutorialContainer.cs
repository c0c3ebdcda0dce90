using System.Numerics;

namespace Stories;

/// <summary>The stage of the garbage scene: a pile across the way out, and a place around it for everybody who has a broom.</summary>
sealed class VaultTutorialContainer : Stage
{
    const float PileX = 1.2f, PileZ = 7.5f, SweepingTime = 2.4f;

    /// <summary>Metres from the middle of the pile: first for people who stare at it, then for those who sweep.</summary>
    const float Staring = 3.5f, Sweeping = 2.6f;

    /// <summary>Where people stand around the pile, in degrees from the south. The first place is June's. The cars wait to the north, and nobody finds a way between them.</summary>
    static readonly float[] Places = [-38, 82, 112, 52, -75];

    /// <summary>The pile, with a fish head on top that looks at all customers.</summary>
    readonly Node _pile = new("pile")
    {
        new MeshRenderer { Mesh = GarbageModels.Pile, Material = SignPainter.Material, Moves = true }, Clues.FishHead.ToModel().At(0, 1.9f, .2f).Turned(24, -8).Scaled(.62f),
    };
    readonly Node _obstacle = new("obstacle") { new WalkObstacle(new Vector2(2.8f)) };
    readonly ParticleSystem _stench, _bustle;
    Task _herWay = Task.CompletedTask;

    public VaultTutorialContainer(Studio studio, Site site) : base(studio, site)
    {
        _pile.ActiveSelf = _obstacle.ActiveSelf = false;
        Point(Middle).Node.Add(_pile, _obstacle);
        (_stench, _bustle) = (Add(Fx.Stench(), Middle + Vector3.UnitY), Add(Fx.Bustle(new(2.6f, .2f, 2.4f)), Middle));
        GarbageCameraPoint = Point(PileX + .6f, PileZ - .4f, 2.7f);
        (Fish, Sweepers) = (Point(PileX, PileZ, .2f), Point(PileX - .4f, PileZ + .2f, 2.6f));
    }

    public Transform GarbageCameraPoint { get; }

    /// <summary>The fish head, for the camera. It is seen over the heads of those who talk.</summary>
    public Transform Fish { get; }

    /// <summary>June and the pile, for the camera.</summary>
    public Transform Sweepers { get; }

    Vector3 Middle => Site.At(PileX, PileZ);

    /// <summary>June's place when she talks, turned to the camera.</summary>
    Pose Aside => Pose.Facing(PlaceOf(0, Staring).Position, Middle + new Vector3(0, 0, 6));

    /// <summary>Whether a car on its way out has its tail where the pile is to lie.</summary>
    public bool IsPastThePile(TrafficCar car) => (car.MovableTransform.Position.X - Middle.X) * Site.ToRoad > car.Kind.Back + 1.2f;

    public void ShowGarbage()
    {
        ShowPile();
        _ = _pile.ScaleTo(1, .6f).From(Vector3.Zero).Ease(Ease.OutBack).Link(_pile);
        Fx.Play(Node, Fx.Dust(new(3.4f, .3f, 3.2f), Color.Hex(0xA8A070)), Middle);
        Sounds.Play(Effects.RockBreaks, Middle);
    }

    public void ShowHerFace() => Hero.RotateToPoint(Hero.Transform.Position + Vector3.UnitZ);

    /// <summary>June comes out of the shop for her paper towels.</summary>
    public void Expect(CancellationToken token)
    {
        Hero.TeleportTo(Door);
        _herWay = Send(Hero.CharacterInfo, 0, Staring, token);
        _herWay.Detach();
    }

    /// <summary>Everybody runs to the pile and stares at it.</summary>
    public void Gather(IReadOnlyList<CharacterInfo> crew, CancellationToken token)
    {
        Hero.Feel(Mood.Surprised);
        foreach (var (number, person) in crew.Index())
            Stare(person, number + 1).Detach();

        async Task Stare(CharacterInfo person, int number)
        {
            await Send(person, number, Staring, token);
            person.Gesture("SurprisingIdle");
        }
    }

    /// <summary>June may still be on her way when the pile falls, and is startled when she gets there.</summary>
    public async Task Startle(CancellationToken token)
    {
        await _herWay.WaitAsync(token);
        Hero.Act(PlayerDialogueAnimation.Surprising1);
        await Wait.Seconds(.5, token);
    }

    public void ShowAllImmediate(IReadOnlyList<CharacterInfo> crew)
    {
        ShowPile();
        Hero.TeleportTo(Aside);
        foreach (var (number, person) in With(crew).Index())
            person.TeleportTo(PlaceOf(number, Staring).Position, PlaceOf(number, Staring).Rotation);
    }

    public async Task Sweep(IReadOnlyList<CharacterInfo> crew, CancellationToken token)
    {
        foreach (var (number, person) in With(crew).Index())
            Join(person, number).Detach();
        await Wait.Seconds(.8, token);
        _stench.Stop();
        _bustle.Play();
        _ = _pile.ScaleTo(0, SweepingTime).Ease(Ease.InSine).Link(_pile);
        await Wait.Seconds(SweepingTime, token);
        _bustle.Stop();
        Fx.Play(Node, Fx.Fountain(Icon.Star, 14, .9f), Middle + Vector3.UnitY);
        Sounds.Play(Effects.Find, Middle);
        foreach (var person in With(crew))
            person.Work("Cheer");
        await Wait.Seconds(1, token);
        EndCleaning(crew);

        async Task Join(CharacterInfo person, int number)
        {
            await Send(person, number, Sweeping, token);
            person.Work("Sweep");
        }
    }

    public void EndCleaning(IReadOnlyList<CharacterInfo> crew)
    {
        _pile.ActiveSelf = _obstacle.ActiveSelf = false;
        _stench.Stop(clear: true);
        _bustle.Stop(clear: true);
        foreach (var person in With(crew))
            person.Rest();
        ShowHerFace();
    }

    public void ShowEmoji(Transform car) => Fx.Play(Node, Fx.Pop(Emoji.Angry, 1.3f), car.Position + new Vector3(0, 2.2f, 0));

    void ShowPile()
    {
        _pile.Transform.KillTweens();
        _pile.Transform.LocalScale = Vector3.One;
        _pile.ActiveSelf = _obstacle.ActiveSelf = true;
        _stench.Play();
    }

    CharacterInfo[] With(IReadOnlyList<CharacterInfo> crew) => [Hero.CharacterInfo, .. crew];

    Task Send(CharacterInfo person, int number, float distance, CancellationToken token)
    {
        person.Style = WalkStyle.Run;
        return person.GoTo(PlaceOf(number, distance).Position, Middle + new Vector3(0, 0, 1), token);
    }

    /// <summary>When all places are taken, others stand in a second row.</summary>
    Pose PlaceOf(int number, float distance)
    {
        var (aside, south) = MathF.SinCos(float.DegreesToRadians(Places[number % Places.Length]));
        distance += number / Places.Length;
        return Mark(PileX + aside * distance, PileZ + south * distance, PileX, PileZ + 1);
    }
}
