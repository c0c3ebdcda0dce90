using R3;

namespace Features;

/// <summary>A photo booth: the player tries on faces and frames, buys a frame, and has his picture taken.</summary>
public sealed partial class ProfileCustomizationPopup : Window
{
    UserProfileService _profile;
    Wardrobe _wardrobe;
    BalanceProvider _gems;
    TipController _tips;
    MAnalytics _analytics;
    MUI _ui;
    MAudio _audio;
    Avatar _face;
    ProfileFrame _frame;

    /// <summary>The last frame that he had on and that is his.</summary>
    ProfileFrame _ownFrame;

    /// <summary>What the last tip explains. It has nothing to do with what he picks next.</summary>
    Rect? _explained;

    bool _isSaving;

    public override string WindowType => "ProfileCustomization";
    public override bool Temporary => true;

    void Construct(UserProfileService profile, Wardrobe wardrobe, GameStats stats, TipController tips, MAnalytics analytics, MUI ui, MAudio audio) =>
        (_profile, _wardrobe, _gems, _tips, _analytics, _ui, _audio) = (profile, wardrobe, stats.Get(RewardId.CurrencyGem), tips, analytics, ui, audio);

    /// <summary>The face and frame that the backend has accepted.</summary>
    (Avatar Face, ProfileFrame Frame) Worn => (Avatars.Of(_profile.PublicProfile.CurrentValue._avt), ProfileFrames.Of(_profile.PublicProfile.CurrentValue._frm));

    protected override void OnAwakeInner()
    {
        _buy.Clicked += Buy;
        _wear.Clicked += () => Save().Detach();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        (_face, _frame) = Worn;
        _ownFrame = _frame;
        Refresh();
    }

    /// <summary>The player may fetch gems from the shop, and come back.</summary>
    protected override void SubscribeEvents() => WhileOpen(_gems.Balance.Skip(1).Subscribe(_ => Refresh()));

    void Pick(Avatar face, Choice choice) =>
        TryOn(_wardrobe.Faces, face.Id, () => _face = face, _wardrobe.Has(face) ? null : _wardrobe.HintFor(face), choice);

    /// <summary>A frame can be tried on before it is paid, but not before it is won.</summary>
    void Pick(ProfileFrame frame, Choice choice) =>
        TryOn(_wardrobe.Frames, frame.Id, () => Put(frame), _wardrobe.Has(frame) || frame.Price > 0 ? null : _wardrobe.HintFor(frame), choice);

    void Put(ProfileFrame frame)
    {
        if (_wardrobe.Has(_frame))
            _ownFrame = _frame;
        _frame = frame;
    }

    /// <summary>Puts a frame that he hasn't paid for back on the shelf. Else there would be no way to wear a face without buying it.</summary>
    void ReturnFrame()
    {
        if (!_wardrobe.Has(_frame))
            _frame = _ownFrame;
        Refresh();
    }

    /// <param name="hint">How the player comes by the thing. Null if he may try it on.</param>
    void TryOn(Belongings kind, string id, Action wear, string? hint, Choice choice)
    {
        if (hint is not null)
        {
            _tips.ShowTip(hint, _explained = choice.Rect);
            return;
        }
        if (_explained is { } before)
            _tips.HideTip(before);
        wear();
        kind.MarkAsSeen(id);
        kind.Report("preview", id);
        Refresh();
    }

    void Buy()
    {
        if (_wardrobe.TryBuy(_frame))
        {
            _audio.Play(Effects.Purchase);
            _wardrobe.Frames.MarkAsSeen(_frame.Id);
            Refresh();
        }
        else
            _tips.ShowMissingGems(_buy.Rect);
    }

    async Task Save()
    {
        _isSaving = true;
        Refresh();
        var isTaken = await _ui.Ask(Send(_face, _frame), isTaken => !isTaken, OpenToken);
        _isSaving = false;
        Refresh();
        if (isTaken)
            Flash();
    }

    async Task<bool> Send(Avatar face, ProfileFrame frame) =>
        (face == Worn.Face || Note(_wardrobe.Faces, face.Id, await _profile.TryChangeAvatarAsync(face.Id)))
        && (frame == Worn.Frame || Note(_wardrobe.Frames, frame.Id, await _profile.TryChangeFrameAsync(frame.Id)));

    static bool Note(Belongings kind, string id, bool isTaken)
    {
        if (isTaken)
            kind.Report("apply", id);
        return isTaken;
    }
}
