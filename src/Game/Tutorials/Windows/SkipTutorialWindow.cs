using R3;

namespace Game;

/// <summary>Lets players who have heard a state's story before skip its scenes. The button stays above whatever they open.</summary>
public sealed class SkipTutorialWindow : Window, ISkipButtonHolder
{
    readonly Group _group = new();
    KitButton _skipButton;
    BaseUI _ui;
    GameStats _stats;

    public override string WindowType => "SkipTutorial";

    /// <summary>A key that moves a talk on must not skip the scene.</summary>
    internal override bool HearsKeys => false;

    void Construct(BaseUI ui, GameStats stats) => (_ui, _stats) = (ui, stats);

    /// <summary>The button only appears to players who have finished this state before.</summary>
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

    protected override void SubscribeEvents() => WhileOpen(_ui.WindowOpened.Subscribe(_ => _ui.BringToFront(this)));
}
