using System.Numerics;
using static Game.ObjectAnimation;

namespace Game;

/// <summary>An attraction on its level: first in a sorry state, then for sale, at last the player's pride. The level remembers how far that has come.</summary>
/// <param name="index">The attraction's place in the plan.</param>
public sealed class UnlockableObjectComponent(int index, Attraction attraction, SafeDouble cost) : Component
{
    const int Initial = 0, Offered = 1, Bought = 2;

    static readonly Vector3 Size = new(8, 4, 7), Flat = new(1, .05f, 1);

    LevelStats _stats;
    MUI _ui;
    MAudio _audio;
    Level _level;
    RoundButton _button;
    WorldSign _sign;

    public Attraction Attraction => attraction;
    public SafeDouble Cost => cost;

    /// <summary>The button that opens the window of the attraction, while it is on offer.</summary>
    public Button Button => _button;

    /// <summary>The model that stands there at present.</summary>
    public Node Look { get; private set; }

    int State => _stats.UnlockedObjects.GetValueOrDefault(index, Initial);

    void Construct(MLevelStats stats, MUI ui, MAudio audio, ICurrentLevel current) => (_stats, _ui, _audio, _level) = (stats.Stats, ui, audio, current.Level);

    /// <summary>Puts the attraction on offer.</summary>
    public void Activate()
    {
        if (State != Initial)
            return;
        Change(Offered);
        Look.ActiveSelf = true;
        _ = _button.ScaleTo(1, .3f).From(Vector3.Zero).Ease(Ease.OutBack).Link(Node);
    }

    /// <summary>The old look sinks into a cloud of dust, and the new one shoots up out of it to fireworks. It must be paid already.</summary>
    public void Unlock()
    {
        const float sinking = .35f;
        Change(Bought);
        var (old, next) = (Look, Stand());
        next.ActiveSelf = false;
        old.Transform.KillTweens();
        _ = old.ScaleTo(Flat, sinking).Ease(Ease.InBack).Link(old).OnComplete(old.Destroy);
        new ObjectAnimator(
            new ObjectAnimation(() =>
            {
                next.ActiveSelf = true;
                _ = next.ScaleTo(1, .7f).From(Flat).Ease(Ease.OutBack).Link(next);
            }).After(sinking),
            BurstParticle(Node, Fx.Firework(0xFFC62E), Transform.ToWorld(new(0, 10, 1))).After(.25f),
            BurstParticle(Node, Fx.Firework(0xF0408C), Transform.ToWorld(new(-4.5f, 7, 2))).After(.25f),
            BurstParticle(Node, Fx.Firework(0x28B0F0), Transform.ToWorld(new(4.5f, 7.5f, 2))).After(.25f)).Play(Token).Detach();
    }

    protected override void OnCreate()
    {
        Transform.SetPose(attraction.Before.PlaceOn(_level.Map), Rotations.Yaw(attraction.Before.Turn));
        _button = new Kit().RoundEventButton(Icon.Hammer, Tones.Gold, cost.InDollars());
        _button.Clicked += OnTapped;
        _sign = WorldSign.Of(WorldObjectRenderType.StationUnlockRed, _button);
        (_sign.Place, _sign.Node.ActiveSelf) = (attraction.SignOn(_level.Map), State == Offered);
        var tap = new MouseClickableObject(RaycastPriority.Ball);
        tap.PointerUpped += OnTapped;
        Node.Add(_sign.Node, new Node("tap") { tap, new BoxCollider { Center = Size.Y / 2 * Vector3.UnitY, Size = Size } });
        Stand();
    }

    void OnTapped()
    {
        if (State == Offered)
        {
            _audio.PlaySound(AudioEvent.ClickUI);
            _ui.GetWindow<UIObjectUnlockWindow>().OpenFor(this);
        }
        else if (Look.ActiveSelf)
        {
            Look.Transform.KillTweens();
            _ = Look.ScaleTo(1, .6f).From(new Vector3(1.08f, .8f, 1.08f)).Ease(Ease.OutElastic).Link(Look);
        }
    }

    void Change(int state)
    {
        _stats.UpdateObject(index, state);
        PrefsManager.ForceSave();
        _sign.Node.ActiveSelf = state == Offered;
        Fx.Play(Node, Fx.Dust(Size with { Y = .4f }, _level.Plan.Land.LightGround), Transform.Position);
    }

    Node Stand()
    {
        var prop = State == Bought ? attraction.After : attraction.Before.Prop;
        Node.Add(Look = new(prop.Name));
        Look.ActiveSelf = State != Initial || attraction.OfferedAt is not null;
        if (_level.IsDressed)
            Look.Add(prop.Standing().Scaled(attraction.Before.Scale));
        return Look;
    }
}
