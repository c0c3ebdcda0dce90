using System.Numerics;

namespace Events;

/// <summary>The bed that is dug up. Most things in it are larger than a cell, so that the visible part of a thing tells where to go on.</summary>
sealed class FlowerBed : Component
{
    /// <summary>The bed's width in metres, however many cells there are.</summary>
    public const float Size = 4.3f;

    readonly Dictionary<Cell, TurfPatch> _patches = [];
    readonly Dictionary<BuriedRelic, Node> _relics = [];
    readonly Node _ground = new("ground");

    /// <summary>The spade has hit a cell. Tells what covers that cell afterwards.</summary>
    public event Action<Turf>? Struck;

    public BackyardField Field { get; private set; } = new(5, [], new Dictionary<Cell, Turf>());

    float CellSize => Size / Field.Side;

    /// <summary>Builds what covers a field, and what lies in it.</summary>
    public static object Rehearse(BackyardField field) => (
        field.Cells.Select(cell => (TurfModels.MeshOf(field[cell], KindOf(cell), Size / field.Side), TurfModels.MeshOf(Turf.Dug, KindOf(cell), Size / field.Side))).ToArray(),
        field.Buried.Select(buried => RelicModels.Make(buried.Relic, Size / field.Side)).ToArray());

    protected override void OnCreate() => Node.Add(_ground);

    public void Show(BackyardField field)
    {
        _ground.DestroyChildren();
        _patches.Clear();
        _relics.Clear();
        Field = field;
        foreach (var cell in field.Cells)
        {
            var patch = new TurfPatch(KindOf(cell), CellSize);
            var node = new Node($"cell {cell.X} {cell.Y}") { patch };
            _ground.Add(node);
            node.Transform.LocalPosition = PlaceOf(cell);
            patch.Show(field[cell]);
            _patches[cell] = patch;
        }
        foreach (var buried in field.Buried.Where(buried => !field.IsFree(buried)))
            Bury(buried);
        Bare();
    }

    /// <summary>The middle of a cell, at the height of the lawn.</summary>
    public Vector3 PlaceOf(Cell cell) => new((cell.X - (Field.Side - 1) / 2f) * CellSize, 0, ((Field.Side - 1) / 2f - cell.Y) * CellSize);

    /// <summary>Plays one hit of the spade. <see cref="Field"/> changes at once, and the picture during the hit.</summary>
    public async Task Hit(Cell cell, Turf after, CancellationToken token)
    {
        var (patch, before, place) = (_patches[cell], Field[cell], PlaceOf(cell));
        Field = Field.With(cell, after);
        Bare();
        var spade = new Spade();
        var hand = new Node("spade") { spade };
        _ground.Add(hand);
        hand.Transform.LocalPosition = place + new Vector3(0, .12f, .05f);
        try
        {
            await spade.Strike(token);
            Throw(cell, before == Turf.Grass ? Clods.Earth : Clods.Pebbles, 24);
            Shake(cell);
            Struck?.Invoke(after);
            if (after == Turf.Dug)
                await Task.WhenAll(spade.Lift(token), patch.FlyOff(token));
            else
            {
                patch.Show(after);
                patch.Wobble(.12f);
                await spade.Lift(token);
            }
        }
        finally
        {
            if (hand.Exists())
                hand.Destroy();
            // The same cell may have been hit again meanwhile.
            if (patch.Exists())
                patch.Show(Field[cell]);
            if (patch.Exists() && after == Turf.Dug)
                Glitter(cell);
        }
    }

    /// <summary>Lets all that still covers the bed fly off, from left to right.</summary>
    public async Task Clear(CancellationToken token)
    {
        var covered = Field.Cells.Where(cell => Field[cell] != Turf.Dug).ToList();
        Field = covered.Aggregate(Field, (field, cell) => field.With(cell, Turf.Dug));
        Bare();
        try
        {
            if (covered is not [])
                Struck?.Invoke(Turf.Dug);
            await Task.WhenAll(covered.Select(async cell =>
            {
                await Wait.UnscaledSeconds(cell.X * .07, token);
                Throw(cell, Clods.Earth, 8);
                await _patches[cell].FlyOff(token);
            }));
        }
        finally
        {
            foreach (var cell in covered)
                if (_patches[cell].Exists())
                    _patches[cell].Show(Turf.Dug);
        }
    }

    /// <summary>Takes a thing out of the ground. It stays where it is until the caller moves it.</summary>
    public Node? Free(BuriedRelic buried) => _relics.Remove(buried, out var relic) ? relic : null;

    /// <summary>Lets grass and stones grow again from left to right, over the things of a new field.</summary>
    public async Task Regrow(BackyardField field, CancellationToken token)
    {
        Show(field);
        await Task.WhenAll(_patches.Select(patch => Sow(patch.Key, patch.Value)));

        async Task Sow(Cell cell, TurfPatch patch)
        {
            var delay = (cell.X + (field.Side - 1 - cell.Y) * .5) * 1.1 / field.Side;
            _ = Tween.After(delay, () => Throw(cell, Clods.Earth, 5)).For(patch).Unscaled().Link(Node);
            await patch.Grow(delay, token);
        }
    }

    /// <summary>Hides the things of which nothing is dug up, since they would gleam through the gaps of the turf.</summary>
    void Bare()
    {
        foreach (var (buried, relic) in _relics)
            relic.ActiveSelf = buried.Place.Cells.Any(cell => Field[cell] == Turf.Dug);
    }

    void Throw(Cell cell, IReadOnlyList<Color> what, int count) =>
        Fx.Play(_ground, Clods.Burst(what, CellSize, count), _ground.Transform.ToWorld(PlaceOf(cell) + new Vector3(0, .12f, 0)));

    /// <summary>A number for the look of a cell, which is different for neighbours.</summary>
    static int KindOf(Cell cell) => cell.X + cell.Y * 3;

    void Shake(Cell hit)
    {
        foreach (var (cell, patch) in _patches)
            if (cell != hit && Math.Abs(cell.X - hit.X) <= 1 && Math.Abs(cell.Y - hit.Y) <= 1)
                patch.Wobble(.07f);
    }

    void Bury(BuriedRelic buried)
    {
        var (first, last) = (PlaceOf(buried.Place.Pivot), PlaceOf(buried.Place.Cells.Last()));
        var relic = RelicModels.Make(buried.Relic, CellSize);
        _ground.Add(relic);
        var (isLarge, isPicture) = (buried.Relic.Size.Y > 1, buried.Relic.Picture is not null);
        relic.Transform.LocalPosition = (first + last) / 2 + new Vector3(0, isLarge && !isPicture ? .01f - TurfModels.Depth : -.19f, 0);
        // Pictures are tilted towards the player.
        relic.Transform.LocalRotation = isPicture ? Rotations.Euler(isLarge ? -7 : -40, 0) : Rotations.Yaw(buried.Place.IsTurned ? 90 : 0);
        relic.Transform.LocalScale = new(CellSize);
        _relics[buried] = relic;
        foreach (var cell in buried.Place.Cells)
            Glitter(cell);
    }

    /// <summary>Lets things glitter where they can be seen.</summary>
    void Glitter(Cell cell)
    {
        if (Field[cell] != Turf.Dug || _relics.Keys.FirstOrDefault(buried => buried.Place.Cells.Contains(cell)) is not { } buried)
            return;
        var glints = Fx.Glitter(new(CellSize * .6f, .05f, CellSize * .5f));
        (glints.Rate, glints.StartSize, glints.PlaysWhenEnabled) = (1.1f, (.3f, .6f), true);
        var node = new Node("glitter") { glints };
        _relics[buried].Add(node);
        node.Transform.Position = _ground.Transform.ToWorld(PlaceOf(cell) + new Vector3(0, .05f, 0));
    }
}
