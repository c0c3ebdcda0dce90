using System.Numerics;

namespace Events;

/// <summary>The end of a race: the player with his trophy on his head, two hosts who applaud, and the crowd behind them.</summary>
sealed class WinnersPlace : Component
{
    static readonly Lighting Evening = Lighting.Display with
    {
        ToSun = new(-.5f, .8f, 1), Sun = new Vector3(1, .84f, .66f) * 2.5f, Sky = new Vector3(.5f, .52f, .95f) * .8f, HazeAmount = 0, Rim = 1, ContactShadows = false,
    };

    readonly CloseCompany _view;
    readonly Node _people = new("people"), _stadium;
    readonly Node[] _crowd = [.. Enumerable.Range(0, 3).Select(StandModel.Crowd)];
    Node? _laurels;

    public WinnersPlace()
    {
        _stadium = new Node("stadium") { StandModel.Gate(), StandModel.Seats() };
        _stadium.Add(_crowd);
        _view = new(new Node("winners' place") { _stadium, StandModel.Carpet(), _people }, metre: 186, floor: -.7f, Evening, detail: 1, width: 6.2f);
    }

    public void Show(PersonLook winner, RaceLook race, int place)
    {
        // An event with a place of its own shows that behind this picture, in place of the stadium.
        _stadium.ActiveSelf = race.Place is null;
        _people.DestroyChildren();
        foreach (var (i, host) in race.Hosts.Take(2).Index())
        {
            var person = Stand(host, (i * 2 - 1) * 2.35f, -.6f, 1.5f, 180 + (1 - i * 2) * -16, "SpectateRandom", 0, "Spectate");
            if (i == 1)
                race.Finale.Befall(person, host);
        }
        var first = Stand(winner, 0, .3f, 1.72f, 180, "SpectateRandom", 1, "Spectate");
        _laurels = Laurels.Of(place).ToModel();
        _laurels.ActiveSelf = false;
        first.Carry(_laurels.Scaled(.7f).Turned(180));
    }

    /// <summary>Drops the trophy onto the player's hat, and lets the crowd cheer.</summary>
    public void Crown()
    {
        _laurels!.ActiveSelf = true;
        var end = _laurels.Transform.LocalPosition;
        _laurels.MoveLocalYTo(end.Y, .5f).From(end.Y + 4).Ease(Ease.OutBounce).Unscaled();
        _crowd.Cheer();
    }

    Node Stand(PersonLook look, float x, float z, float scale, float turn, string choice, int chosen, string move)
    {
        var person = People.MakeCloseUp(look);
        person.Transform.SetPose(new(x, 0, z), Rotations.Yaw(turn));
        person.Transform.LocalScale = new(scale);
        _people.Add(person);
        person.Require<FaceEmotionController>().SetEmotionImmediate(Mood.Happy.Id);
        var animator = person.Require<Animator>();
        animator.SetInt(choice, chosen);
        animator.SetTrigger(move);
        return person;
    }

    protected override void OnCreate() => Node.Add(Kit.Make("view", _view).Fill().Node);
}
