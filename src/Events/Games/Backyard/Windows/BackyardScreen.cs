namespace Events;

/// <summary>The page of Victor's Backyard: his garden, his savings below it, and what the player digs with.</summary>
public sealed partial class BackyardScreen : GamePage
{
    /// <summary>Where it all happens.</summary>
    public Backyard Garden => _garden;

    public RoundButton InfoButton => _info;
    public KitButton ShovelsButton => _dig;
    public KitButton MoreShovelsButton => _purse.Plus!;
    public BottomTab QuestsTab => _quests;
    public BottomTab ShopTab => _shop;

    /// <summary>One of his chests was tapped, by its place.</summary>
    public event Action<int>? SavingsTapped;

    /// <summary>What the main button adds.</summary>
    public string Offer { set => _offer.Text = value; }

    /// <summary>The chest that is dug for, from 0; 5 when all are gone.</summary>
    public int Next { set => _savings.Show(value); }

    /// <summary>Builds all that stands in the garden, and lies in such a field.</summary>
    public static object Rehearse(BackyardField field) => Backyard.Rehearse(field);

    protected override void OnAwakeInner() => _savings.Tapped += place => SavingsTapped?.Invoke(place);
}
