using System.Numerics;

namespace Events;

using static AudioEvent;

/// <summary>A figure with three reels, a lever and a hat. It knows the result first.</summary>
sealed class ReelStage : MachineStage
{
    /// <summary>Seconds that the first reel turns, and each other one longer.</summary>
    const float First = 1.5f, Next = .5f;

    static readonly AudioEvent[] Stops = [StarCitySlotMachineDrumEnd1, StarCitySlotMachineDrumEnd2, StarCitySlotMachineDrumEnd3];

    readonly ReelMachine _machine;
    readonly ReelLook _look;
    readonly ReelDrum[] _reels;
    readonly Node _lever, _hat, _rain = new("rain");

    public ReelStage(ReelMachine machine, ReelLook look) : this(machine, look, new(look.Name)) { }

    ReelStage(ReelMachine machine, ReelLook look, Node scene) : base(scene, look.Light, pitch: 8)
    {
        (_machine, _look) = (machine, look);
        _reels = [.. look.Reels.Select(_ => new ReelDrum(look))];
        _lever = Part($"{look.Name} lever", look.Lever.Build);
        _hat = look.Hat.Make();
        var whole = new Node("whole").At(look.Aside, 0);
        scene.Add(whole);
        whole.Add(Part($"{look.Name} body", look.Body), At(look.Lever.Joint, new("joint") { _lever }), At(look.Hat.Place, new("head") { _hat }), At(look.Hat.Place, _rain));
        foreach (var (reel, (place, turn)) in _reels.Zip(look.Reels))
        {
            var axle = At(place, new("reel") { reel }).Turned(turn);
            axle.Transform.LocalScale = new(1, 1, look.Reel.Depth);
            whole.Add(axle);
        }
    }

    public override Vector2 Size => _look.Size;
    public override IReadOnlyList<Vector3> Scores => _look.Scores;

    /// <summary>The line that pays.</summary>
    public override (Vector3 LowerLeft, Vector3 UpperRight) Sight
    {
        get
        {
            var (middle, half) = (new Vector3(_look.Aside, 0, _look.Reel.Radius * _look.Reel.Depth), new Vector3(_look.Reel.Width, _look.Reel.Radius, 0) / 2);
            return (_look.Reels[0].Place + middle - half, _look.Reels[^1].Place + middle + half);
        }
    }

    public override void Rest()
    {
        foreach (var (reel, picture) in _reels.Zip(_machine.Line))
            reel.Show(picture);
        _lever.Transform.LocalRotation = Quaternion.Identity;
        _hat.Transform.LocalPosition = default;
    }

    /// <summary>The lever shakes.</summary>
    public override void Refuse()
    {
        Audio.Play(Effects.Error);
        Runtime.Current.Tweens.Kill(_lever);
        _lever.TurnTo(new(0, 0, -7), .1f).From(default).Repeat(4, Loop.BackAndForth).For(_lever).Unscaled();
    }

    public override async Task Play(MachineTurn turn, CancellationToken token)
    {
        var reels = (ReelTurn)turn;
        Audio.PlaySound(StarCitySlotMachineSpinStart);
        var pull = _lever.TurnTo(new(-58, 0, 0), .35f).From(default).Ease(Ease.OutSine).Repeat(2, Loop.BackAndForth).Link(_lever);
        await Wait.Seconds(.3, token);
        await Task.WhenAll(reels.Line.Select(async (picture, number) =>
        {
            await _reels[number].Spin(picture, 4 + 2 * number, First + Next * number, token);
            Audio.PlaySound(Stops[number]);
        }));
        await Salute(reels, token);
    }

    /// <summary>Lifts the hat: high for three of a kind, and a little for less.</summary>
    async Task Salute(ReelTurn turn, CancellationToken token)
    {
        var isGreat = turn.Line.Distinct().Count() == 1;
        var (height, seconds) = (isGreat ? 2.4f : .7f, isGreat ? .5f : .25f);
        await Wait.Seconds(.2, token);
        Audio.PlaySound(isGreat ? StarCitySlotMachineRewardGive : GetMoney);
        var greeting = new Sequence().Link(_hat)
            .Append(_hat.MoveLocalYTo(height, seconds).Ease(Ease.OutCubic)).Interval(isGreat ? .9 : .3).Append(_hat.MoveLocalYTo(0, seconds).Ease(Ease.InSine));
        foreach (var prize in turn.Prizes)
            Fx.Play(_rain, Fx.Fountain(RewardLooks.Of(prize).Icon, isGreat ? 24 : 5, 1.1f), _rain.Transform.Position);
        await Tween.Between(0, 1, .7f, share =>
        {
            foreach (var prize in turn.Prizes)
                Count(prize, share);
        }, this).Link(Node).Wait(token);
        await Wait.Seconds(isGreat ? .9 : .2, token);
    }

    static Node At(Vector3 place, Node thing) => thing.At(place.X, place.Y, place.Z);
}
