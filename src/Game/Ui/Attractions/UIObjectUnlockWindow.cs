namespace Game;

/// <summary>Sells an attraction beside the road. The window stands on its place, and closes after the purchase.</summary>
public sealed class UIObjectUnlockWindow : PoolableWindow
{
    MVibration _vibration;
    MAudio _audio;
    UnlockableObjectComponent _object;
    LotPopup _popup;
    Node _art;
    Label _line;
    UnlockBuyButton _buy;

    public override string WindowType => "ObjectUnlockWindow";
    public override bool Temporary => true;

    void Construct(MVibration vibration, MAudio audio) => (_vibration, _audio) = (vibration, audio);

    public void OpenFor(UnlockableObjectComponent offered)
    {
        if (IsOpened.CurrentValue)
        {
            CloseByFade();
            return;
        }
        (_object, _popup.Lot, _buy.Cost) = (offered, offered.Transform, offered.Cost);
        _popup.Title.SetText(offered.Attraction.Name);
        _line.SetText(offered.Attraction.Name + "_line");
        _art.Add(new Kit().Prop(offered.Attraction.After, 560));
        OpenByFade();
    }

    protected override Node Build(Kit kit) => _popup = kit.LotPopup("", HeaderLook.Gold,
        _art = Node.Ui("art").Sized(560, 430),
        _line = kit.Text("", Letters.Paragraph(40, Letters.LightBrown)).Sized(560, 110),
        _buy = kit.BuyButton("build").Sized(520, 170));

    protected override void OnAwakeInner() => _buy.Bought += () =>
    {
        _object.Unlock();
        _audio.Play(Effects.Build);
        _vibration.PlayVibro(HapticType.Success);
        CloseByFade();
    };

    protected override void SendOpenedEvent() { }
}
