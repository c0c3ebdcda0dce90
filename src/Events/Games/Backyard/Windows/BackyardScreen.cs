namespace Events;

/// <summary>The page of Victor's Backyard: his garden, his savings below it, and what the player digs with.</summary>
public sealed partial class BackyardScreen : Window
{
    public override bool IsFullScreen => true;
    public override float CoverDelay => .2f;

    /// <summary>Where it all happens.</summary>
    public Backyard Garden => _garden;

    public KitButton CloseButton => _close;
    public RoundButton InfoButton => _info;
    public KitButton ShovelsButton => _dig;
    public KitButton MoreShovelsButton => _purse.Plus!;
    public BottomTab QuestsTab => _quests;
    public BottomTab ShopTab => _shop;

    /// <summary>One of his chests was tapped, by its place.</summary>
    public event Action<int>? SavingsTapped;

    public string Shovels { set => _purse.Text = value; }
    public string TimeLeft { set => _timer.Text = value; }

    /// <summary>What the main button adds.</summary>
    public string Offer { set => _offer.Text = value; }

    /// <summary>The chest that is dug for, from 0; 5 when all are gone.</summary>
    public int Next { set => _savings.Show(value); }

    protected override void OnAwakeInner()
    {
        _close.Clicked += CloseByFade;
        _savings.Tapped += place => SavingsTapped?.Invoke(place);
    }

    internal override void GoBack() => _close.Click();

    protected override Tween FadeIn() => _whole.FadeTo(1, CoverDelay).From(0).Unscaled();
    protected override Tween FadeOut() => _whole.FadeTo(0, .2f).Unscaled();
}
