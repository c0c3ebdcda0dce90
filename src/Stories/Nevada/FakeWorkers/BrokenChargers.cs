using System.Numerics;

namespace Stories;

/// <summary>Two chargers with room for June between them, and what becomes of them. All who have to do with them show their faces to the camera.</summary>
sealed class BrokenChargers
{
    const float Swing = 1.15f;

    /// <summary>Of the chargers towards the road; and on which side of them somebody swings his bat.</summary>
    static readonly (float X, int Side)[] Places = [(Parking.Line(1), 1), (Parking.Line(0), -1)];

    readonly Stage _stage;
    readonly BrokenCharger[] _chargers;
    readonly SceneCharacter[] _mechanics;

    public BrokenChargers(Stage stage)
    {
        _stage = stage;
        _chargers = [.. Places.Select(place => stage.Add(BrokenCharger.Make(stage.Site.At(place.X, BrokenCharger.Z))))];
        _mechanics = [stage.Add(Cast.Gus), stage.Add(Cast.Wren)];
        Middle = stage.Point(Gap, BrokenCharger.Z, 2.3f);
    }

    public Transform Middle { get; }
    public Node Phone { get; } = Clues.DroppedPhone.ToModel();

    public Pose Between => Facing(Gap, BrokenCharger.Z + .6f);
    public Pose AtPhone => Facing(Gap + .5f, BrokenCharger.Z + 1.6f);

    static float Gap => (Places[0].X + Places[1].X) / 2;

    public Pose From(int number) => Before(number) with { Position = _stage.Site.At(Places[number].X + Places[number].Side * 3.2f, BrokenCharger.Z + 2.4f) };
    public Pose Before(int number) => Facing(Places[number].X + Places[number].Side * .5f, BrokenCharger.Z + 1.9f, Gap);

    /// <summary>With great care, and in turns.</summary>
    public async Task Service(SceneCharacter owner, CancellationToken token, params SceneCharacter[] workers)
    {
        await Task.WhenAll(workers.Select((worker, number) => worker.WalkTo(PlaceAt(number), token)));
        foreach (var worker in workers)
            worker.Act("Kick");
        for (var blow = 0; blow < 3; blow++)
        {
            await Wait.Seconds(Swing, token);
            foreach (var charger in _chargers)
                charger.Hit(isBroken: blow > 0);
            _stage.Sounds.Play(Effects.RockBreaks, Middle.Position);
            owner.Feel(Mood.Surprised);
            owner.Act(blow == 0 ? PlayerDialogueAnimation.Surprising1 : PlayerDialogueAnimation.Stress);
        }
        foreach (var worker in workers)
        {
            worker.SetIdle();
            worker.RotateToPoint(owner.Transform.Position + Vector3.UnitZ * 4);
        }
    }

    /// <summary>Out of a pocket, to June's feet.</summary>
    public void DropPhone()
    {
        _stage.Put(Phone, new(_stage.Site.At(Gap + .2f, BrokenCharger.Z + 2.3f, Lot.Floor + .1f), Rotations.Euler(70, 24)));
        _ = Phone.ScaleTo(.34f, .3f).From(Vector3.Zero).Ease(Ease.OutBack).Link(Phone);
        _stage.Sounds.Play(Effects.Tap, Phone.Transform.Position);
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

    Pose PlaceAt(int number) => _stage.Mark(Places[number].X + Places[number].Side * .95f, BrokenCharger.Z - .35f, Places[number].X, BrokenCharger.Z + .3f);

    /// <param name="towards">Where along the row he looks, too. None: only to the camera.</param>
    Pose Facing(float x, float z, float? towards = null) => _stage.Mark(x, z, ((towards ?? x) + x) / 2 + 2, z + 7);
}
