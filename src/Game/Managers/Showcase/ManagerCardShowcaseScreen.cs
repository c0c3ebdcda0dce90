namespace Game;

public interface IShowCaseScreenWindowModel
{
    IReadOnlyList<ManagerCardConfig> Cards { get; }
}

/// <summary>Presents managers one at a time. Each tap brings the next; after the last it closes.</summary>
public abstract class ManagerCardShowcaseScreen<TCard, TModel> : ManagerStageScreen<TModel>
    where TCard : ManagerUICard, new() where TModel : IShowCaseScreenWindowModel
{
    const float CardWidth = 760, CardHeight = 170, Entrance = .4f;

    TCard _previous, _current;
    Label _description;
    MAudio _audio;
    int _index = -1;

    /// <summary>Out of sight, however wide the window is.</summary>
    float Aside => (Rect.Width + CardWidth) / 2;

    protected abstract string Title { get; }

    void Construct(MAudio audio) => _audio = audio;

    protected abstract void InitializeCard(TCard card, int index);

    protected override Node Build(Kit kit) => Frame(kit, Title,
        _previous = Card(kit), _current = Card(kit),
        _description = kit.Value("", Letters.Outlined(60) with { Wrap = true }).Sized(1080, 250).At(Corner.Center, 0, -450));

    protected override void OnTapped() => ShowNext();

    protected override void SubscribeEvents() => ShowNext();

    static TCard Card(Kit kit)
    {
        var card = kit.ManagerCard<TCard>(CardWidth).At(Corner.Center, 0, CardHeight);
        card.Interactable = card.Node.ActiveSelf = false;
        return card;
    }

    void ShowNext()
    {
        Stage.CanContinue = false;
        if (++_index >= Model.Cards.Count)
        {
            CloseByFade();
            return;
        }
        (_previous, _current) = (_current, _previous);
        InitializeCard(_current, _index);
        _current.Node.ActiveSelf = true;
        Stage.Show(Model.Cards[_index].Rarity);
        _description.Text = Model.Cards[_index].DescriptionLocalized;
        _audio.Play(Effects.Card);
        var entrance = new Sequence(this).Unscaled().Link(Node).Join(_description.FadeTo(1, Entrance).From(0)).OnComplete(() => (_previous.Node.ActiveSelf, Stage.CanContinue) = (false, true));
        if (_index == 0)
            entrance.Join(_current.ScaleTo(1, Entrance).From(default).Ease(Ease.OutBack));
        else
            entrance.Join(_previous.SlideXTo(-Aside, Entrance).Ease(Ease.OutCubic)).Join(_current.SlideXTo(0, Entrance).From(Aside).Ease(Ease.OutCubic));
    }
}
