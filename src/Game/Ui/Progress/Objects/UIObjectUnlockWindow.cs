using Engine;

namespace Game;

/// <summary>Sells something that stands beside the road. It stands on the spot and goes with the purchase.</summary>
public sealed class UIObjectUnlockWindow : PoolableWindow
{
    MVibration _vibration;
    UnlockableObjectComponent _object;
    LotPopup _popup;
    Node _art;
    UnlockBuyButton _buy;

    public override WindowType WindowType => WindowType.ObjectUnlockWindow;
    public override bool Temporary => true;

    void Construct(MVibration vibration) => _vibration = vibration;

    public void OpenFor(UnlockableObjectComponent offered)
    {
        if (IsOpened.CurrentValue)
        {
            CloseByFade();
            return;
        }
        (_object, _popup.Lot, _buy.Cost) = (offered, offered.Transform, offered.Cost);
        _popup.Title.SetText(offered.Name);
        _art.Add(new Kit().Prop(offered.Prop, 380));
        OpenByFade();
    }

    protected override Node Build(Kit kit) => _popup = kit.LotPopup("", HeaderLook.Gold,
        _art = Node.Ui("art").Sized(380, 380),
        _buy = kit.BuyButton("build").Sized(520, 170));

    protected override void OnAwakeInner() => _buy.Bought += () =>
    {
        _object.Unlock();
        _vibration.PlayVibro(HapticType.Success);
        CloseByFade();
    };

    protected override void SendOpenedEvent() { }
}
