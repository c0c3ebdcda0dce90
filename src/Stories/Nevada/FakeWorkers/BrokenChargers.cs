using System.Numerics;

namespace Stories;

/// <summary>The two chargers that the false workers smash, with room for June between them. Everybody beside them is turned to the camera.</summary>
sealed class BrokenChargers
{
    const float Swing = 1.15f;

    /// <summary>How far each charger is towards the road, and on which side of it a worker swings his bat.</summary>
    static readonly (float X, int Side)[] Places = [(Parking.Line(1), 1), (Parking.Line(0), -1)];

    readonly Stage _stage;
    readonly BrokenCharger[] _chargers;
    readonly SceneCharacter[] _mechanics;

    public BrokenChargers(Stage stage)
    {
        _stage = stage;
        _chargers = [.. Places.Select(place => stage.Add(BrokenCharger.Make(stage.Site.At(place.X, BrokenCharger.Z))))];
        _mechanics = [stage.Add(Cast.Gus), stage.Add(Cast.Wren)];
        Middle = stage.Point(Gap, 5.8f, 2.4f);
        Lost = stage.Point(Gap, 7, 1.9f);
    }

    public Transform Middle { get; }

    /// <summary>The point where the phone is found.</summary>
    public Transform Lost { get; }

    public Node Phone { get; } = Clues.DroppedPhone.ToModel();

    static float Gap => (Places[0].X + Places[1].X) / 2;

    /// <summary>In front of the row, with a face for the camera.</summary>
    /// <param name="side">0 is in the middle, 1 before the charger at the road, and -1 before the other one.</param>
    public Pose Before(float side) => _stage.Mark(Gap + side * 1.9f, 6.9f, Gap + side * .9f + 1.2f, 12);

    /// <summary>The workers hit the chargers with their bats, in turns.</summary>
    public async Task Service(SceneCharacter owner, CancellationToken token, params SceneCharacter[] workers)
    {
        owner.TeleportTo(_stage.Mark(Gap, BrokenCharger.Z + .4f, Gap, 12));
        owner.Feel(Mood.Worried);
        foreach (var (number, worker) in workers.Index())
        {
            var (x, side) = Places[number];
            worker.TeleportTo(_stage.Mark(x + side * .95f, BrokenCharger.Z - .35f, x, BrokenCharger.Z + .3f));
            worker.Act("Kick");
        }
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
            worker.SetIdle();
    }

    /// <summary>A phone falls out of a pocket, to June's feet.</summary>
    public void DropPhone()
    {
        _stage.Put(Phone, new(_stage.Site.At(Gap + .1f, 7.7f, Lot.Floor + .1f), Rotations.Euler(70, 24)));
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

    /// <summary>Where a worker stands, between two parking places.</summary>
    Pose PlaceAt(int number) => _stage.Mark(Places[number].X - .15f, BrokenCharger.Z + 1.22f, Places[number].X, BrokenCharger.Z);
}
