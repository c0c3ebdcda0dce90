using Engine;
using R3;

namespace Game;

/// <summary>Where the road goes next, what is to be done before, and what there is for it.</summary>
public sealed partial class LevelUpPopup : ModeledWindow<LevelUpPopupModel>
{
    public override WindowType WindowType => WindowType.LevelUpWindow;
    public override bool Temporary => true;

    /// <summary>The player has closed the popup to move on.</summary>
    public bool HasChosenToLeave { get; private set; }

    protected override void OnAwakeInner() => _leave.Clicked += () =>
    {
        HasChosenToLeave = true;
        CloseByFade();
    };

    protected override void OnOpened()
    {
        base.OnOpened();
        Fill();
        WhileOpen(Observable.CombineLatest(Model.Conditions.Select(condition => condition.Progress)).Subscribe(ShowProgress));
    }
}

/// <param name="Level">The present one, counted from 0.</param>
public sealed record LevelUpPopupModel(int Level, IReadOnlyList<ILevelUpCondition> Conditions, IReadOnlyList<Reward> Rewards);
