using Engine;

namespace Game;

public interface IShowCaseScreenWindowModel
{
    IReadOnlyList<ManagerCardConfig> Cards { get; }
}

/// <summary>Presents managers one at a time. Each tap brings the next; after the last it closes.</summary>
public abstract class ManagerCardShowcaseScreen<TCard, TModel> : ModeledWindow<TModel>
    where TCard : ManagerUICard, new() where TModel : IShowCaseScreenWindowModel
{
    const float CardWidth = 760, CardHeight = 170, Aside = 1500, Entrance = .4f;

    ManagerStage _stage;
    TCard _previous, _current;
    Label _description;
    RewardSounds _sounds;
    int _index = -1;

    public override bool IsFullScreen => true;
    public override bool Temporary => true;

    protected abstract string Title { get; }

    void Construct(RewardSounds sounds) => _sounds = sounds;

    protected abstract void InitializeCard(TCard card, int index);

    protected override Node Build(Kit kit) => _stage = kit.ManagerStage(Title,
        _previous = Card(kit), _current = Card(kit),
        _description = kit.Value("", Letters.Outlined(60) with { Wrap = true }).Sized(1080, 250).At(Corner.Center, 0, -450));

    protected override void OnAwakeInner() => _stage.Tap.Clicked += ShowNext;

    protected override void SubscribeEvents() => ShowNext();

    protected override Tween FadeIn() => _stage.FadeIn();
    protected override Tween FadeOut() => _stage.FadeOut();

    static TCard Card(Kit kit)
    {
        var card = kit.ManagerCard<TCard>(CardWidth).At(Corner.Center, 0, CardHeight);
        card.Interactable = card.Node.ActiveSelf = false;
        return card;
    }

    void ShowNext()
    {
        _stage.CanContinue = false;
        if (++_index >= Model.Cards.Count)
        {
            CloseByFade();
            return;
        }
        (_previous, _current) = (_current, _previous);
        InitializeCard(_current, _index);
        _current.Node.ActiveSelf = true;
        _stage.Show(Model.Cards[_index].Rarity);
        _description.Text = Model.Cards[_index].DescriptionLocalized;
        _sounds.Play(Effects.Card);
        var entrance = new Sequence(this).Unscaled().Link(Node).Join(_description.FadeTo(1, Entrance).From(0)).OnComplete(() => _stage.CanContinue = true);
        if (_index == 0)
            entrance.Join(_current.ScaleTo(1, Entrance).From(default).Ease(Ease.OutBack));
        else
            entrance.Join(_previous.SlideXTo(-Aside, Entrance).Ease(Ease.OutCubic)).Join(_current.SlideXTo(0, Entrance).From(Aside).Ease(Ease.OutCubic));
    }
}
