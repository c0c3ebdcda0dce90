using System.Numerics;

namespace Game;

/// <param name="CardPrevious">A copy of the card as it was.</param>
public sealed record ManagerLevelUpCardScreenModel(ManagerCard CardPrevious, ManagerCard CardCurrent);

/// <summary>Celebrates a manager's new level: his card flies in, turns over, and comes up better.</summary>
public sealed class ManagerLevelUpAnimationScreen : ManagerStageScreen<ManagerLevelUpCardScreenModel>
{
    const float CardHeight = 170;

    ManagerUIFoundCard _card;
    Label _level;
    Node _gain;
    IManagerLevelCurve _curve;
    MAudio _audio;

    void Construct(IManagerLevelCurve curve, MAudio audio) => (_curve, _audio) = (curve, audio);

    protected override Node Build(Kit kit) => Frame(kit, "manager_level_up",
        _card = kit.ManagerCard<ManagerUIFoundCard>(760).At(Corner.Center, 0, CardHeight),
        _level = kit.Value("", Letters.Title(120, Inking.Ink)).Sized(1100, 150).At(Corner.Center, 0, -370),
        _gain = kit.Column().Sized(1000, 143).At(Corner.Center, 0, -560));

    protected override void OnOpened()
    {
        base.OnOpened();
        var (previous, current) = Model;
        var manager = current.Config;
        Stage.Show(manager.Rarity);
        _card.Interactable = false;
        _gain.Holding(new Kit().StatRow(manager.IsForSpeed ? Icon.Speed : Icon.Profit, manager.ImproveAbilityText,
            _curve.GetManagerProfitMultiplier(previous).Times(), _curve.GetManagerProfitMultiplier(current).Times()));
        _gain.Transform.LocalScale = Vector3.Zero;
        Show(previous);
    }

    protected override Tween FadeIn() => new Sequence(this).Unscaled().Link(Node)
        .Join(base.FadeIn())
        .Join(_card.SlideYTo(CardHeight, .35f).From(-900).Ease(Ease.OutBack))
        .Append(_card.ScaleTo(new Vector3(0, 1.15f, 1), .22f).Ease(Ease.InBack))
        .Call(TurnUp)
        .Append(_card.ScaleTo(1, .4f).Ease(Ease.OutBackBy(3)))
        .Join(_level.PunchScale(.35f, .4f, 4))
        .Join(_gain.ScaleTo(1, .35f).Ease(Ease.OutBack))
        .Call(() => Stage.CanContinue = true);

    void TurnUp()
    {
        Show(Model.CardCurrent);
        Stage.Cheer();
        _audio.Play(Effects.LevelUp, volume: .7f);
    }

    void Show(ManagerCard card)
    {
        _card.Initialize(card);
        _level.SetText("station_level", card.Level + 1);
    }
}
