using Engine;
using R3;

namespace Game;

/// <summary>
/// The round picture of a station's main manager, or the place for one. It shows whether he collects the income, and an arrow says
/// that somebody could start there or that a renovation has changed the job.
/// </summary>
public sealed class StationManagerFace(StationId station) : Button
{
    const float Size = 112;

    StationCrews _crews;
    Portraits _portraits;
    MLevelStats _levelStats;
    Image _disc, _portrait, _plus, _auto, _canImprove;

    void Construct(StationCrews crews, Portraits portraits, MLevelStats levelStats) => (_crews, _portraits, _levelStats) = (crews, portraits, levelStats);

    internal void Build(Kit kit)
    {
        var sitting = Node.Ui("sitting").Sized(Size - 14, Size - 14).With(_portrait = kit.Icon(Icon.Manager));
        sitting.Add(new Mask { Shape = Surfaces.RoundWindow });
        Node.Add(_disc = new());
        this.Sized(Size, Size).With(sitting,
            _plus = kit.Medallion(Tones.Green, 46, kit.Icon(Icon.Plus, 32)).At(Corner.BottomRight, 8, -6),
            _auto = kit.Icon(Icon.Auto, 66).At(Corner.BottomRight, 20, -14),
            _canImprove = kit.UpgradeBadge(46).At(Corner.TopRight, Corner.Center, -14, -14).Stirring(new Bounce()));
    }

    protected override void OnCreate()
    {
        this.ShrinkWhilePressed(this, .92f);
        Own(_crews.Changed.Prepend(Unit.Default).Subscribe(_ => UpdateAutoVisual()));
    }

    void UpdateAutoVisual()
    {
        var crew = _crews.Of(station);
        var manager = crew.Main?.Config;
        _disc.Sprite = Surfaces.Disc(manager?.Colors.Tones ?? Tones.Locked, Size);
        (_portrait.Sprite, _portrait.Color) = manager is null ? (Icon.Manager, Color.Hex(0xFFFFFF, .55f)) : (_portraits.Of(manager), Color.White);
        _portrait.Rect.Size = new(manager is null ? Size * .76f : Size * 1.12f);
        _portrait.Rect.AnchoredPosition = new(0, manager is null ? -12 : 2);
        (_plus.Node.ActiveSelf, _auto.Node.ActiveSelf) = (manager is null, crew.IsAutomated);
        _canImprove.Node.ActiveSelf = _crews.HasAvailableManagers(station) || _levelStats.Stats.GetStat(station).RenovationVisited.Value;
    }
}

partial class Kit
{
    public StationManagerFace StationManagerFace(StationId station)
    {
        var face = Make("manager", new StationManagerFace(station));
        face.Build(this);
        return face;
    }
}
