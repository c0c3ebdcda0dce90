using R3;

namespace Game;

/// <summary>The card of a manager whom the player has: his level, and how many of his cards there are towards the next.</summary>
public class ManagerUIFoundCard : ManagerUICard
{
    readonly SerialDisposable _following;
    ManagerUpgrades _upgrades;
    Label _level;
    Image _levelPlate, _aura, _arrow, _atWork, _rim;
    Bar _duplicates;

    public ManagerUIFoundCard() => _following = Own(new SerialDisposable());

    public ManagerCard ManagerCard { get; private set; }

    /// <summary>Shows that he works at a station.</summary>
    public bool IsInUse { set => _atWork.Node.ActiveSelf = value; }

    /// <summary>Shows that this is the manager who stands beside the album.</summary>
    public bool IsChosen { set => _rim.Node.ActiveSelf = value; }

    void Construct(ManagerUpgrades upgrades) => _upgrades = upgrades;

    /// <summary>It follows the manager from then on.</summary>
    public void Initialize(ManagerCard card)
    {
        ManagerCard = card;
        Dress(card.Config, card.Config.Colors, card.Config.Name);
        _levelPlate.Sprite = Surfaces.Panel(new(card.Config.Colors.Dark, card.Config.Colors.Dark), 27, width: 5.5f, shadow: false);
        _following.Disposable = card.Updated.Merge(_upgrades.Currency.CurrencyReactiveProperty.AsUnitObservable()).Subscribe(_ => UpdateManagerVisual());
    }

    protected override Node Decorate(Kit kit, Node face)
    {
        face.Add(_aura = kit.Surface(Surfaces.Aura(0x7CF05A, 44)).Fill());
        _aura.Node.MoveToBack();
        _levelPlate = kit.Surface().Sized(124, 54).At(Corner.TopRight, -18, -22).With(_level = kit.Value("", Letters.Value(36, 0xFFFFFF)).Fill(new(10, 0)));
        _duplicates = kit.Bar(Tones.Sky, width: 296, height: 52).At(Corner.Bottom, 16, 27).With(
            kit.Icon(Icon.Cards, 82).At(Corner.Left, Corner.Center, -6),
            _arrow = kit.Medallion(Tones.Green, 72, kit.Icon(Icon.Up, 50)).At(Corner.Right, Corner.Center, -6).Stirring(new Bounce()));
        _atWork = kit.Icon(Icon.Done, 48).At(Corner.TopLeft, 16, -80);
        _rim = kit.Surface(Surfaces.Rim).Fill(new(-7));
        IsInUse = IsChosen = false;
        return face.With(_levelPlate, _duplicates, _atWork, _rim);
    }

    void UpdateManagerVisual()
    {
        var (card, cost) = (ManagerCard, _upgrades.CostOf(ManagerCard));
        _level.SetText("manager_level_short", card.Level + 1);
        _duplicates.Set(card.Duplicates, cost.Duplicates.Needed);
        if (card.IsMaxLevel)
            (_duplicates.Value, _duplicates.Text) = (1, "Max".Localized());
        _arrow.Node.ActiveSelf = !card.IsMaxLevel && cost.Duplicates.IsEnough;
        _duplicates.Tones = card.IsMaxLevel ? Tones.Gold : cost.Duplicates.IsEnough ? Tones.Green : Tones.Sky;
        _aura.Node.ActiveSelf = _upgrades.CanUpgrade(card);
        _arrow.Sprite = Surfaces.Disc(_upgrades.CanUpgrade(card) ? Tones.Green : Tones.Locked, 72, 0);
    }
}
