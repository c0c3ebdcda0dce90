namespace Events;

/// <summary>Upgrades that were won come out of their box, one at each tap. They are bought already.</summary>
sealed partial class GlobalUpgradeOpenScreen : StagedShow<IReadOnlyList<LevelUpgrade>>
{
    LevelPlan _level;
    Portraits _pictures;
    int _next;

    void Construct(LevelPlan level, Portraits pictures) => (_level, _pictures) = (level, pictures);

    protected override bool IsOver => _next == Model.Count;

    protected override void Begin()
    {
        _next = 0;
        _hint.Node.ActiveSelf = false;
        Count();
        Play(Arrive());
    }

    protected override void ShowNext()
    {
        Audio.PlaySound(AudioEvent.LootBoxShowNextLoot);
        Play(Reveal(Model[_next++]));
        Count();
    }

    protected override void Clear() => _cards.DestroyChildren();
}

/// <summary>Shows what a machine of an event has given.</summary>
sealed class GlobalUpgradeScreens(MUI ui) : IGlobalUpgradeScreen
{
    public Task Show(IReadOnlyList<LevelUpgrade> upgrades, CancellationToken token) =>
        ui.ShowModeledWindowByFade<GlobalUpgradeOpenScreen, IReadOnlyList<LevelUpgrade>>(upgrades).WaitClosed(token);
}
