using System.Numerics;

namespace Events;

/// <summary>A nose over a heap of treasures. What lies nearest to it goes up first.</summary>
sealed class NoseStage : MachineStage
{
    /// <summary>How far the nose looks around, and in how many seconds there and back.</summary>
    const float Reach = 2.1f, Period = 5.5f;

    /// <summary>Metres of the tip over the floor while the nose waits, and over the heap when it comes to take something.</summary>
    const float Waiting = 3.2f, Close = .35f;

    /// <summary>The highest place at which the tip is still below the roof.</summary>
    const float Highest = 3.9f;

    const float Lowering = .7f, Flight = .24f, Pause = .13f;

    readonly SuctionMachine _machine;
    readonly NoseLook _look;
    readonly Node _things = new("things"), _head;
    readonly Trunk _trunk;
    readonly Dictionary<HeapThing, Node> _nodes = [];
    readonly ParticleSystem _dust = Fx.Dust(new(5, .2f, 1), Color.Hex(0xFFF4DC));
    float _time, _height = Waiting;
    bool _isBusy;

    public NoseStage(SuctionMachine machine, NoseLook look) : this(machine, look, new Trunk(look), look.Head(), new(look.Name)) { }

    NoseStage(SuctionMachine machine, NoseLook look, Trunk trunk, Node head, Node scene) : base(scene, look.Light, pitch: 15)
    {
        (_machine, _look, _trunk, _head) = (machine, look, trunk, new("head") { head });
        scene.Add(
            Part($"{look.Name} ground", mesh =>
            {
                SuctionCase.Ground(mesh, look.Floor);
                look.Beside(mesh);
            }),
            Part($"{look.Name} case", mesh => SuctionCase.Build(mesh, look.Case), shadow: false), Part($"{look.Name} lid", mesh => SuctionCase.Lid(mesh, look.Case), shadow: false),
            _things, new("trunk") { trunk }, _head.At(0, SuctionCase.Roof), SuctionCase.Glass(), new Node("dust") { _dust }.At(0, SuctionCase.Bottom, 1));
    }

    public override Vector2 Size => new(10.7f, 13.2f);

    public override IReadOnlyList<Vector3> Scores =>
        [new Vector3(0, SuctionCase.Roof, 0) + _look.Ear * new Vector3(-1, 1, 1), new Vector3(0, SuctionCase.Roof, 0) + _look.Ear];

    public override (Vector3 LowerLeft, Vector3 UpperRight) Sight =>
        (new(-Heap.HalfWidth, SuctionCase.Bottom, SuctionCase.Hole.Z), new(Heap.HalfWidth, SuctionCase.Top, SuctionCase.Hole.Z));

    /// <summary>The height at which the nose waits: over a high heap it draws in.</summary>
    float Over => Math.Clamp(_machine.Heap.TopAt(_machine.Nose) + Close * 2, Waiting, Highest);

    Vector3 Tip => new(_machine.Nose, SuctionCase.Bottom + _height, .6f);

    public override void Rest()
    {
        _machine.Fill();
        Lay();
        (_isBusy, _height) = (false, Waiting);
    }

    /// <summary>The head shakes.</summary>
    public override void Refuse()
    {
        Audio.Play(Effects.Error);
        Runtime.Current.Tweens.Kill(_head);
        _head.TurnTo(new(8, 0, 9), .12f).From(default).Ease(Ease.OutSine).Repeat(4, Loop.BackAndForth).Unscaled();
    }

    public override async Task Play(MachineTurn turn, CancellationToken token)
    {
        var suction = (SuctionTurn)turn;
        _isBusy = true;
        Audio.Play(Effects.Whoosh);
        // A deep breath.
        await _head.ScaleTo(1.1f, .3f).From(Vector3.One).Ease(Ease.OutBack).Wait(token);
        var top = suction.Things.Max(thing => thing.Place.Y + thing.Radius);
        await Move(Math.Min(top + Close, Highest), Lowering, token);
        foreach (var (number, thing) in suction.Things.Index())
        {
            Swallow(suction, thing, number + 1);
            await Wait.Seconds(Pause, token);
        }
        await Wait.Seconds(Flight + .4, token);
        var relief = _head.ScaleTo(1, .3f).Ease(Ease.OutSine).Link(_head);
        await Move(Over, Lowering, token);
        if (suction.Load is not [])
        {
            Audio.Play(Effects.Boom);
            _machine.Heap.Drop(suction.Load);
            Lay();
            _dust.Emit(30);
            await Wait.Seconds(1.3, token);
        }
        _isBusy = false;
    }

    protected override void OnUpdate()
    {
        _machine.Heap.Update(Delta);
        foreach (var thing in _machine.Heap.Things)
            Place(_nodes[thing], thing);
        if (!_isBusy)
        {
            _machine.Nose = Reach * MathF.Sin((_time += Delta) / Period * MathF.Tau);
            _height = float.Lerp(_height, Over, Math.Min(1, Delta * 4));
        }
        _trunk.End = Tip;
    }

    Task Move(float height, float seconds, CancellationToken token) =>
        Tween.Between(_height, height, seconds, now => _height = now, this).Ease(Ease.InOutSine).Link(Node).Wait(token);

    void Swallow(SuctionTurn turn, HeapThing thing, int number)
    {
        if (!_nodes.Remove(thing, out var node))
            return;
        var from = node.Transform.LocalPosition;
        Tween.Between(0, 1, Flight, share =>
        {
            node.Transform.LocalPosition = Vector3.Lerp(from, Tip, share) + new Vector3(0, MathF.Sin(share * MathF.PI) * .4f, share * .3f);
            node.Transform.LocalScale = new(thing.Radius * (1 - .6f * share));
        }, node).Ease(Ease.InSine).Link(node).OnComplete(() =>
        {
            node.Destroy();
            _trunk.Gulp();
            Audio.Play(thing.Kind is SlotMachineItemType.Gem or SlotMachineItemType.GemBig ? Effects.Gem : Effects.Hop);
            foreach (var prize in turn.Prizes)
                Count(prize, number / (float)turn.Things.Count);
        });
    }

    /// <summary>A node for each thing in the heap.</summary>
    void Lay()
    {
        foreach (var (thing, node) in _nodes.Where(pair => !_machine.Heap.Things.Contains(pair.Key)).ToArray())
        {
            node.Destroy();
            _nodes.Remove(thing);
        }
        foreach (var thing in _machine.Heap.Things.Where(thing => !_nodes.ContainsKey(thing)))
        {
            var node = _nodes[thing] = Treasures.Make(thing, _look);
            Place(node, thing);
            _things.Add(node);
        }
    }

    /// <summary>Whatever still falls is seen once it is below the lid.</summary>
    static void Place(Node node, HeapThing thing)
    {
        node.ActiveSelf = thing.Place.Y + thing.Radius < SuctionCase.Top - SuctionCase.Bottom;
        node.Transform.LocalPosition = new(thing.Place.X, SuctionCase.Bottom + thing.Place.Y, .95f - thing.Row * 1.1f);
        node.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, thing.Roll);
    }
}
