using System.Numerics;
using Engine;

namespace Game;

/// <summary>Something beside the road that a story offers the player for money. The level remembers how far that has come.</summary>
/// <param name="index">Tells it from the level's other objects, in saves too.</param>
/// <param name="name">The key of its name.</param>
public sealed class UnlockableObjectComponent(int index, string name, Prop prop, SafeDouble cost) : Component
{
    const int Hidden = 0, Offered = 1, Bought = 2;

    readonly MeshRenderer _look = new() { Mesh = prop.Mesh, Material = SignPainter.Material };
    LevelStats _level;
    MUI _ui;
    RoundButton _button;
    WorldSign _sign;

    public string Name => name;
    public Prop Prop => prop;
    public SafeDouble Cost => cost;

    /// <summary>What opens its window, while it is on offer.</summary>
    public Button Button => _button;

    int State => _level.UnlockedObjects.GetValueOrDefault(index, Hidden);

    void Construct(MLevelStats level, MUI ui) => (_level, _ui) = (level.Stats, ui);

    /// <summary>From now on it can be bought.</summary>
    public void Activate()
    {
        if (State == Hidden)
            Change(Offered);
    }

    /// <summary>It must be paid already.</summary>
    public void Unlock()
    {
        Change(Bought);
        this.ScaleTo(1, .6f).From(new Vector3(1, .05f, 1)).Ease(Ease.OutBack).Link(Node);
    }

    protected override void OnCreate()
    {
        _button = new Kit().RoundEventButton(Icon.Hammer, Tones.Gold, cost.InDollars());
        _button.Clicked += () => _ui.GetWindow<UIObjectUnlockWindow>().OpenFor(this);
        _sign = WorldSign.Of(WorldObjectRenderType.StationUnlockRed, _button);
        _sign.Place = Transform.Position + 2 * Vector3.UnitY;
        Node.Add(_sign.Node, new Node("look") { _look });
        Show();
    }

    void Change(int state)
    {
        _level.UpdateObject(index, state);
        PrefsManager.ForceSave();
        Fx.Play(Node.Parent!, Fx.Dust(new(4, .4f, 4), Color.Hex(0xE8D0B0)), Transform.Position);
        Show();
    }

    void Show() => (_sign.Node.ActiveSelf, _look.Node.ActiveSelf) = (State == Offered, State == Bought);
}
