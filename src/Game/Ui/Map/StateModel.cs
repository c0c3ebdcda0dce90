using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// The state that the player drives through, as it lies on the map's table. In a new one, the sheet is pulled off its first place; all others
/// wait until he opens the map there.
/// </summary>
sealed class StateModel : Component
{
    /// <summary>Seconds.</summary>
    const float Wait = 1.1f, Pull = .5f;

    /// <summary>Metres that any state is high on the screen, and at its sides.</summary>
    const float High = 8.6f, Margin = .7f;

    /// <summary>Before the land stands a box.</summary>
    const float South = .1f;

    readonly StateMap _map;
    readonly int _stop;
    readonly Node _table = new("table");
    readonly ModelView _view;
    readonly Node[] _numbers;
    readonly Node? _sheet, _sight;
    float _time;

    /// <param name="level">Where he comes to, counted from 0 through all rounds.</param>
    /// <param name="number">Of that place, as he counts them.</param>
    public StateModel(int level, int number)
    {
        var kit = new Kit();
        (_map, _stop) = (StateMap.Of(Campaign.State(level)), level % Campaign.LevelsInState);
        Node[] furniture = [.. StateTable.Furnish(_map, level - _stop, SeenUpTo(level) % Campaign.LevelsInState)];
        _table.Add(furniture);
        if (_stop == 0)
        {
            _table.Add(_sheet = StateTable.SheetOver(_map, Campaign.Level(level), _stop));
            // What has a point would look through the sheet.
            (_sight = furniture[1]).ActiveSelf = false;
        }
        _view = kit.Outlook(_table, StateTable.Lamp, pitch: 55, field: 18);
        _numbers = [.. _map.Stops.Select((_, stop) => Number(kit, number + stop - _stop, stop).Node)];
    }

    /// <summary>Makes what takes longest. Most of it is there already if he comes from the place before.</summary>
    public static Mesh[] Prepare(int level) => StateTable.Ahead(SeenUpTo(level));

    protected override void OnCreate() => Node.Add(_view.Fill().With(_numbers));

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var (land, width) = StateTable.Extent(_map);
        _view.Look(land + new Vector3(0, 0, South), Math.Max(High, (width + Margin) * Rect.Height / Math.Max(1, Rect.Width)));
        foreach (var (stop, number) in _numbers.Index())
            number.On(_view, StateTable.Number(_map, stop, isNext: stop == Math.Max(_stop, 1)));
    }

    /// <summary>No tween: a level that ends takes those along.</summary>
    protected override void OnUpdate()
    {
        if (_sheet is not { ActiveSelf: true })
            return;
        var share = Math.Clamp(((_time += Clock.UnscaledDelta) - Wait) / Pull, 0, 1);
        StateTable.Pull(_sheet, StateTable.Thing(_map, _stop), share);
        (_sight!.ActiveSelf, _sheet.ActiveSelf) = (share > 0, share < 1);
    }

    /// <summary>The last level whose place lies open.</summary>
    static int SeenUpTo(int level) => level % Campaign.LevelsInState == 0 ? level : level - 1;

    Image Number(Kit kit, int number, int stop)
    {
        var size = stop == _stop ? 128 : 96;
        var look = stop == _stop ? Tones.Gold : stop < _stop ? Tones.Green : Tones.Locked;
        return Kit.Picture(Surfaces.Disc(look, size), size, size).With(kit.Value($"{number}", Letters.Outlined(size * .5f)).Fill());
    }
}
