namespace Stories;

/// <summary>The two chargers that the van isn't in the way of, and what becomes of them.</summary>
sealed class BrokenChargers
{
    const float Swing = 1.15f;

    static readonly float[] Places = [Parking.Line(1), Parking.Line(0)];

    readonly Stage _stage;
    readonly BrokenCharger[] _chargers;
    readonly SceneCharacter[] _mechanics;

    public BrokenChargers(Stage stage)
    {
        _stage = stage;
        _chargers = [.. Places.Select(x => stage.Add(BrokenCharger.Make(stage.Site.At(x, BrokenCharger.Z))))];
        _mechanics = [stage.Add(Cast.Gus), stage.Add(Cast.Wren)];
        Middle = stage.Point(1.6f, BrokenCharger.Z + .5f, 1.5f);
    }

    public Transform Middle { get; }
    public Node Phone { get; } = new("phone") { new MeshRenderer { Mesh = BrokenCharger.Phone, Material = SignPainter.Material, Moves = true } };

    /// <summary>With great care, and in turns.</summary>
    public async Task Service(SceneCharacter owner, CancellationToken token, params SceneCharacter[] workers)
    {
        await Task.WhenAll(workers.Select((worker, number) => worker.WalkTo(PlaceAt(number), token)));
        owner.RotateToPoint(_chargers[0].Transform.Position);
        foreach (var worker in workers)
            worker.Act("Kick");
        for (var blow = 0; blow < 3; blow++)
        {
            await Wait.Seconds(Swing, token);
            foreach (var charger in _chargers)
                charger.Hit(isBroken: blow > 0);
            _stage.Sounds.Play(Effects.RockBreaks, Middle.Position);
            if (blow == 0)
                owner.Act(PlayerDialogueAnimation.Surprising1);
        }
        foreach (var worker in workers)
            worker.SetIdle();
        workers[0].RotateToPoint(owner.Transform.Position);
    }

    public void DropPhone(Pose place)
    {
        _stage.Put(Phone, place);
        _ = Phone.ScaleTo(1, .3f).From(System.Numerics.Vector3.Zero).Ease(Ease.OutBack).Link(Phone);
        _stage.Sounds.Play(Effects.Tap, place.Position);
    }

    public Task Repair(CancellationToken token) => Task.WhenAll(_mechanics.Select(async (mechanic, number) =>
    {
        await Wait.Seconds(number * .4, token);
        await mechanic.RunFromTo(_stage.Door, PlaceAt(number), token);
        mechanic.Act("Hammer");
        await Wait.Seconds(2, token);
        _chargers[number].Mend();
        _stage.Sounds.Play(Effects.Find, Middle.Position);
        await mechanic.RunTo(_stage.Door, token);
        await mechanic.Vanish(token);
    }));

    Pose PlaceAt(int number) => _stage.Mark(Places[number] - .15f, BrokenCharger.Z + 1.22f, Places[number], BrokenCharger.Z);
}
