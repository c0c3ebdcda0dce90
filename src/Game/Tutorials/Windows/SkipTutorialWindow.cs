using Engine;
using R3;

namespace Game;

/// <summary>Lets a player who has heard a state's story before skip its scenes. It stays above whatever they open.</summary>
public sealed class SkipTutorialWindow : Window, ISkipButtonHolder
{
    readonly Group _group = new();
    KitButton _skipButton;
    BaseUI _ui;
    GameStats _stats;

    public override string WindowType => "SkipTutorial";

    /// <summary>Who goes on with a key doesn't skip.</summary>
    internal override bool HearsKeys => false;

    void Construct(BaseUI ui, GameStats stats) => (_ui, _stats) = (ui, stats);

    /// <summary>Whoever is in a state for the first time never sees the button.</summary>
    public void SetSkipButtonActive(bool active) =>
        _skipButton.Node.ActiveSelf = active && PrefsManager.GetInt(PrefKeys.LastFinishedStateIndex) > _stats.StateNumber;

    public void SetSkipButtonInteractable(bool interactable) => (_group.Interactable, _group.Alpha) = (interactable, interactable ? 1 : .5f);

    public Task OnSkippedAsync(CancellationToken token) => _skipButton.NextClick(token);

    protected override Node Build(Kit kit)
    {
        _skipButton = kit.Button(Look.Blue, "skip_scene").Sized(270, 110).At(Corner.TopRight, -Kit.Margin, -30);
        _skipButton.Node.Add(_group);
        return Node.Ui("skip").Fill().With(_skipButton);
    }

    protected override void OnOpened()
    {
        SetSkipButtonActive(true);
        SetSkipButtonInteractable(true);
    }

    protected override void SubscribeEvents()
    {
        _ui.WindowOpened += StayOnTop;
        WhileOpen(Disposable.Create(() => _ui.WindowOpened -= StayOnTop));
    }

    void StayOnTop(Window _) => _ui.BringToFront(this);
}
