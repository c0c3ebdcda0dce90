using System.Numerics;
using R3;

namespace Game;

/// <summary>The manager's sign over a business that stands. It leads to the managers of that station.</summary>
public sealed class HandCollectionUI(BuildingComponent business) : Component
{
    StationCrews _crews;
    ManagersScreenPresenter _presenter;
    WorldSign _sign;

    public StationManagerFace Button { get; } = new Kit().StationManagerFace(business.Station);

    /// <summary>Where it is seen in the world.</summary>
    public Vector3 Center => LotSigns.Manager(business.Business.Site);

    /// <summary>The sign of one business.</summary>
    public static HandCollectionUI Of(BuildingComponent business) => business.Node.Require<HandCollectionUI>();

    internal static void PutUp(ICurrentLevel current)
    {
        foreach (var business in current.Level.Node.All<BuildingComponent>().ToArray())
            business.Node.Add(new HandCollectionUI(business));
    }

    void Construct(StationCrews crews, ManagersScreenPresenter presenter) => (_crews, _presenter) = (crews, presenter);

    protected override void OnCreate()
    {
        _sign = WorldSign.Of(WorldObjectRenderType.HandCollectionUi, Button);
        (_sign.Place, _sign.Node.ActiveSelf) = (Center, false);
        _sign.Node.Add(new ManagerSignPlace(business.Business, _sign));
        Node.Add(_sign.Node);
        Button.Clicked += () => _presenter.DisplayAssignWindow(business.Station);
        Own(_crews.Changed.Merge(business.Building.ReactiveCurrentLvl.AsUnitObservable())
            .Select(_ => _crews.IsRevealed && business.Building.IsOpen).DistinctUntilChanged().Subscribe(Show));
    }

    void Show(bool isShown)
    {
        _sign.Node.ActiveSelf = isShown;
        if (isShown)
            Button.ScaleTo(1, .3f).From(default).Ease(Ease.OutBack).Unscaled();
    }
}
