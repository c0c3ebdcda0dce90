namespace Features;

partial class ProfileCustomizationPopup
{
    const float Width = 1010, RoomHeight = 800;

    readonly List<(Avatar Face, Choice Choice)> _faces = [];
    readonly List<(ProfileFrame Frame, Choice Choice)> _frames = [];
    Popup _popup;
    AvatarView _portrait;
    Image _flash;
    Tabs _tabs;
    KitButton _buy, _wear;
    Amount _price;

    protected override Node Build(Kit kit)
    {
        foreach (var face in _wardrobe.ShownFaces)
            _faces.Add((face, Choice.Create(kit)));
        foreach (var frame in _wardrobe.ShownFrames)
            _frames.Add((frame, Choice.Create(kit)));
        foreach (var (face, choice) in _faces)
            choice.Clicked += () => Pick(face, choice);
        foreach (var (frame, choice) in _frames)
            choice.Clicked += () => Pick(frame, choice);

        _tabs = kit.Tabs("booth_faces", "booth_frames");
        Node[] rooms = [Shelf(kit, _faces.Select(face => face.Choice)), Shelf(kit, _frames.Select(frame => frame.Choice))];
        _tabs.Picked += picked =>
        {
            if (picked == 0)
                ReturnFrame();
            else if (_tabs.Open == 0)
                _analytics.OnWindowOpened("FramePopup");
            Show(picked);
        };
        Show(0);

        _popup = kit.Popup("booth_title", HeaderLook.Red,
            kit.Surface(BoothArt.Booth).Sized(Width, 500).With(
                _portrait = kit.Avatar(340, isAlive: true).At(Corner.Center, 0, -14),
                _flash = kit.Surface(Surfaces.Plate(new(0xFFFFFF, 0xFFFFFF), 40)).Fill()),
            kit.Column(0, _tabs, Node.Ui("rooms").Sized(Width, RoomHeight).With(rooms)),
            Node.Ui("buttons").Sized(760, 180).With(
                _buy = kit.Button(Look.Green, "booth_buy", _price = kit.Amount(Icon.Gem, style: Letters.Outlined(51))).Fill(),
                _wear = kit.Button(Look.Green, "").Fill())).ClosedByBackdrop();
        _popup.Panel.With(kit.Balance(RewardId.CurrencyGem, canBuy: false, 360).At(Corner.Top, Corner.Bottom, 0, 16).Free());
        _flash.Alpha = 0;
        return _popup;

        void Show(int picked)
        {
            _tabs.Open = picked;
            foreach (var (i, room) in rooms.Index())
                room.ActiveSelf = i == picked;
        }
    }

    static Node Shelf(Kit kit, IEnumerable<Choice> choices) =>
        kit.List(kit.Grid(3, 312, 344, [.. choices.Select(choice => choice.Node)])).Fill(new(0, 12, 0, 0));

    void Refresh()
    {
        var worn = Worn;
        _portrait.Show(_face, _frame);
        foreach (var (face, choice) in _faces)
            choice.Show(face, ProfileFrames.Default, face == _face, face == worn.Face, _wardrobe.Faces.IsNew(face.Id), isLocked: !_wardrobe.Has(face));
        foreach (var (frame, choice) in _frames)
            choice.Show(_face, frame, frame == _frame, frame == worn.Frame, _wardrobe.Frames.IsNew(frame.Id),
                isLocked: !_wardrobe.Has(frame) && frame.Price == 0, price: _wardrobe.Has(frame) ? 0 : frame.Price);
        _tabs.BadgeOf(0).Text = _wardrobe.Faces.HasNew ? "!" : "";
        _tabs.BadgeOf(1).Text = _wardrobe.Frames.HasNew ? "!" : "";

        var isSold = !_wardrobe.Has(_frame);
        (_buy.Node.ActiveSelf, _wear.Node.ActiveSelf) = (isSold, !isSold);
        _price.Text = $"{_frame.Price:N0}";
        _buy.IsTooDear = isSold && !_wardrobe.CanBuy(_frame);
        _popup.Title.Text = (isSold ? _frame.Name : "booth_title").Localized().InCapitals();
        _wear.Interactable = !_isSaving && (_face, _frame) != worn;
        _wear.Text = _isSaving ? "booth_developing" : (_face, _frame) == worn ? "booth_worn" : "booth_wear";
    }

    void Flash()
    {
        _audio.Play(Effects.Switch);
        _flash.FadeTo(0, .5f).From(1).Ease(Ease.OutCubic).Unscaled();
    }
}
