using System.Numerics;
using Engine;

namespace Game;

/// <param name="CardPrevious">A copy of the card as it was.</param>
public sealed record ManagerLevelUpCardScreenModel(ManagerCard CardPrevious, ManagerCard CardCurrent);

/// <summary>Celebrates a manager's new level: his card flies in, turns over, and comes up better.</summary>
public sealed class ManagerLevelUpAnimationScreen : ModeledWindow<ManagerLevelUpCardScreenModel>
{
    const float CardHeight = 170;

    ManagerStage _stage;
    ManagerUIFoundCard _card;
    Label _level;
    Node _gain;
    IManagerLevelCurve _curve;
    RewardSounds _sounds;

    public override WindowType WindowType => WindowType.ManagerLevelUpAnimationScreen;
    public override bool IsFullScreen => true;
    public override bool Temporary => true;

    void Construct(IManagerLevelCurve curve, RewardSounds sounds) => (_curve, _sounds) = (curve, sounds);

    protected override Node Build(Kit kit) => _stage = kit.ManagerStage("manager_level_up",
        _card = kit.ManagerCard<ManagerUIFoundCard>(760).At(Corner.Center, 0, CardHeight),
        _level = kit.Value("", Letters.Title(120, Inking.Ink)).Sized(1100, 150).At(Corner.Center, 0, -370),
        _gain = kit.Column().Sized(1000, 143).At(Corner.Center, 0, -560));

    protected override void OnAwakeInner() => _stage.Tap.Clicked += CloseByFade;

    protected override void OnOpened()
    {
        base.OnOpened();
        var (previous, current) = Model;
        var manager = current.Config;
        _stage.Show(manager.Rarity);
        _card.Interactable = false;
        _gain.Holding(new Kit().StatRow(Icon.Profit, manager.ImproveAbilityText,
            _curve.GetManagerProfitMultiplier(previous).Times(), _curve.GetManagerProfitMultiplier(current).Times()));
        _gain.Transform.LocalScale = Vector3.Zero;
        Show(previous);
    }

    protected override Tween FadeIn() => new Sequence(this).Unscaled().Link(Node)
        .Join(_stage.FadeIn())
        .Join(_card.SlideYTo(CardHeight, .35f).From(-900).Ease(Ease.OutBack))
        .Append(_card.ScaleTo(new Vector3(0, 1.15f, 1), .22f).Ease(Ease.InBack))
        .Call(TurnUp)
        .Append(_card.ScaleTo(1, .4f).Ease(Ease.OutBackBy(3)))
        .Join(_level.PunchScale(.35f, .4f, 4))
        .Join(_gain.ScaleTo(1, .35f).Ease(Ease.OutBack))
        .Call(() => _stage.CanContinue = true);

    protected override Tween FadeOut() => _stage.FadeOut();

    void TurnUp()
    {
        Show(Model.CardCurrent);
        _stage.Cheer();
        _sounds.Play(Effects.LevelUp);
    }

    void Show(ManagerCard card)
    {
        _card.Initialize(card);
        _level.SetText("station_level", card.Level + 1);
    }
}
