using System.Numerics;

namespace Events;

/// <summary>The scene of the mine: the mountain, cut open, with all that is in it.</summary>
sealed partial class MineStage
{
    readonly Dictionary<Cell, Node> _blocks = [], _rooms = [];
    MineLamp _helmet;

    public MineStage()
    {
        Scene = new("gold rush") { MineLand.Desert(), Mine, Miner.Node };
    }

    public Node Scene { get; }

    /// <summary>All that belongs to this mine, and is removed with it.</summary>
    public Node Mine { get; } = new("mine");
    public Miner Miner { get; } = Miner.Make();
    public Canary Canary { get; private set; }
    public Node Cart { get; private set; }
    public Headframe Headframe { get; private set; }
    public MineLight Light { get; } = new();
    public MineField Field { get; private set; }
    public List<(Node Lantern, MineLamp Lamp)> Lanterns { get; } = [];

    /// <summary>The main reward; null once it is taken.</summary>
    public Node? Lunch { get; private set; }

    public void Build(MineField field)
    {
        Field = field;
        Mine.DestroyChildren();
        _blocks.Clear();
        _rooms.Clear();
        Lanterns.Clear();
        Light.Clear();
        _helmet = Light.Add(default, 5.2f, new(3.4f, 1.9f, .75f));
        Mine.Add(MineLand.Mountain(field), Headframe.Board());
        for (var column = 0; column < field.Columns; column++)
            Show(new(column, -1));
        foreach (var place in field.Places)
            Show(place);
        Furnish();
        LayLast();
        CarryLight();
    }

    /// <summary>Replaces a block by a room.</summary>
    public void Open(Cell place)
    {
        Field = Field.Dig(place);
        foreach (var (x, y) in new[] { (0, 0), (-1, 0), (1, 0), (0, -1), (0, 1) })
            Show(new(place.X + x, place.Y + y));
        if (place.Y < Field.Rows)
            HangLantern(place);
    }

    public Node? Block(Cell place) => _blocks.GetValueOrDefault(place);

    /// <summary>Moves the light of the miner's lamp with him.</summary>
    public void CarryLight() => _helmet.Place = Miner.Transform.LocalPosition + new Vector3(.3f, 1.45f, 1.15f);

    void Show(Cell place)
    {
        if (place.X < 0 || place.X >= Field.Columns || place.Y >= Field.Rows || place.Y < -1)
            return;
        var isOpen = Field.IsOpen(place);
        if (_rooms.Remove(place, out var room))
            room.Destroy();
        if (isOpen && _blocks.Remove(place, out var block))
            block.Destroy();
        if (place.Y < 0)
            Mine.Add(_rooms[place] = Ground(place));
        else if (isOpen)
            Mine.Add(_rooms[place] = At(place, new("room") { new MeshRenderer { Mesh = Tunnel.Of(Field, place) } }));
        else if (!_blocks.ContainsKey(place))
            Mine.Add(_blocks[place] = At(place, MakeBlock(Field[place], place.X * 7 + place.Y * 3 + Field.Number)));
    }

    Node Ground(Cell place)
    {
        var x = Field.Middle(place).X;
        return Field.HasLadder(place with { Y = 0 }) ? MineLand.Ledge(x) : MineLand.Sand(x);
    }

    Node At(Cell place, Node thing)
    {
        thing.Transform.LocalPosition = Field.Middle(place);
        return thing;
    }
}
