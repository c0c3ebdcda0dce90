using System.Numerics;

namespace Stories;

/// <param name="Step">The clue's number in its case, from 0.</param>
public sealed record FoundClue(Case Case, int Step)
{
    public Clue Clue => Case.Clues[Step];
}

/// <summary>A new clue, served like dinner: one thing, one label, one tap.</summary>
public sealed partial class EvidenceFound : ModeledWindow<FoundClue>
{
    MAudio _audio;

    public override string WindowType => "EvidencePopup";
    public override bool IsFullScreen => true;
    public override float CoverDelay => .2f;
    public override bool Temporary => true;
    public override bool KeepsScreen => true;

    void Construct(MAudio audio) => _audio = audio;

    protected override void OnAwakeInner() => _tap.Clicked += CloseByFade;

    protected override void OnOpened()
    {
        base.OnOpened();
        Fill();
        Enter(OpenToken).Detach();
    }

    private protected override Button Anywhere => _tap;

    /// <summary>The screen goes dark, and a lamp clicks on.</summary>
    protected override Tween FadeIn()
    {
        _dark.Alpha = 1;
        return new Sequence(_whole).Unscaled().Join(_whole.FadeTo(1, CoverDelay).From(0)).Append(_dark.FadeTo(0, .12f));
    }

    protected override Tween FadeOut() => _whole.FadeTo(0, .2f).Unscaled();

    /// <summary>The clue drops onto the stand and trembles. Only then its label comes up, and the player can go on.</summary>
    async Task Enter(CancellationToken token)
    {
        _tap.Interactable = false;
        var rest = _thing.Transform.LocalPosition;
        _thing.Transform.LocalPosition = rest + new Vector3(0, 5, 0);
        _label.Alpha = 0;
        await Wait.UnscaledSeconds(.35, token);
        await _thing.MoveLocalTo(rest, .55f).Ease(Ease.OutBounce).Unscaled().Wait(token);
        _audio.Play(Effects.Find);
        _ = _thing.PunchRotation(new(0, 0, 5), .7f, 6).Unscaled().Link(Node);
        _ = _label.FadeTo(1, .2f).Unscaled().Link(Node);
        await _label.SlideYTo(0, .4f).From(-500).Ease(Ease.OutBack).Unscaled().Wait(token);
        _tap.Interactable = true;
    }
}
