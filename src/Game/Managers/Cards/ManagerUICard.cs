namespace Game;

/// <summary>A manager's card: his face before the rays of his rarity, his trade and his name. It is filled once it stands in a window.</summary>
public abstract class ManagerUICard : Button
{
    /// <summary>As on the crew's page. Other sizes are scaled from it.</summary>
    public const float Width = 392, Height = 425;

    const float Inset = 15, Radius = 44, WindowHeight = 286, WindowRadius = 31;

    Portraits _portraits;
    Image _plate, _window, _shade, _trade;
    Label _name;

    public ManagerCardConfig Config { get; private set; }

    protected Image Portrait { get; private set; }

    void Construct(Portraits portraits) => _portraits = portraits;

    internal Node Build(Kit kit)
    {
        var sitting = Node.Ui("sitting").Fill().With(Portrait = kit.Icon(Icon.Manager, 318).At(Corner.Bottom, 0, -26));
        sitting.Add(new Mask());
        _plate = kit.Surface().Fill();
        _window = kit.Surface().Sized(Width - 2 * Inset, WindowHeight).At(Corner.Top, 0, -Inset)
            .With(sitting, _shade = kit.Surface().Sized(Width - 2 * Inset, 70).At(Corner.Bottom));
        var badge = kit.Medallion(Tones.White, 76, _trade = kit.Icon(Icon.Crown, 58)).At(Corner.TopLeft, 18, -18);
        _name = kit.Value("").Sized(Width - 50, 66).At(Corner.Top, Corner.Center, 0, -Inset - WindowHeight - 2);
        return Decorate(kit, Node.Ui("face").Sized(Width, Height).With(_plate, _window, badge, _name));
    }

    protected override void OnCreate() => this.ShrinkWhilePressed(this, .95f);

    /// <summary>Adds what tells the kinds of card apart.</summary>
    protected abstract Node Decorate(Kit kit, Node face);

    protected void Dress(ManagerCardConfig config, RarityLook look, string name)
    {
        Config = config;
        _plate.Sprite = Surfaces.Block(look.Tones, Radius);
        _window.Sprite = Surfaces.Window(look, _window.Rect.Size, WindowRadius);
        _shade.Sprite = Surfaces.WindowShade(look.Dark, WindowRadius);
        _trade.Sprite = ManagersVisualConfig.GetStationTypeSprite(config.FirstStationType);
        (_name.Text, _name.Style) = (name, Letters.Outlined(51, look.Dark));
        Portrait.Sprite = _portraits.Of(config);
    }
}

partial class Kit
{
    public T ManagerCard<T>(float width = ManagerUICard.Width) where T : ManagerUICard, new()
    {
        var scale = width / ManagerUICard.Width;
        var card = Make("manager", new T(), width, ManagerUICard.Height * scale);
        card.Node.Add(new Image { Color = Color.Clear });
        var face = card.Build(this);
        face.Transform.LocalScale = new(scale);
        return card.With(face);
    }

    /// <summary>Names how rare a manager is.</summary>
    public Image RarityRibbon(ManagerRarity rarity, float width = 646)
    {
        var look = ManagersVisualConfig.GetColorConfig(rarity);
        return Ribbon($"{rarity}".Localized().InCapitals(), look.Tones, look.Dark, width);
    }
}
