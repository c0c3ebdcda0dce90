using R3;

namespace Events;

/// <summary>The page of Victor's Backyard: his garden, his savings below it, and what the player digs with.</summary>
public sealed partial class BackyardScreen : GamePage
{
    protected override SoundRecipe Song => Songs.Backyard;

    /// <summary>Where it all happens.</summary>
    public Backyard Garden => _garden;

    public RoundButton InfoButton => _info;
    public KitButton ShovelsButton => _dig;
    public KitButton MoreShovelsButton => _purse.Plus!;

    /// <summary>Leaves a bed that asks for nothing.</summary>
    public KitButton SkipButton => _skip;

    /// <summary>This is such a bed.</summary>
    public bool HasPresents { set => _presents.ActiveSelf = value; }

    public BottomTab QuestsTab => _quests;
    public BottomTab ShopTab => _shop;

    /// <summary>One of his chests was tapped, by its place.</summary>
    public event Action<int>? SavingsTapped;

    /// <summary>What the main button adds, and for what.</summary>
    public (Sprite Price, string Shovels) Offer { set => (_offer.Icon, _offer.Text) = value; }

    /// <summary>A commercial for shovels waits.</summary>
    public bool HasVideo { set => _purse.HasGift = value; }

    /// <summary>The chest that is dug for, from 0; 5 when all are gone.</summary>
    public int Next { set => _savings.Show(value); }

    /// <summary>The shelf is emptied for the so-manieth time, of how many.</summary>
    public (int Number, int Of) Stage { set => _savings.Stage.Text = "backyard_stage".Localized(value.Number, value.Of); }

    /// <summary>There is only the garden to see, until the result is disposed.</summary>
    public IDisposable HideHands()
    {
        (_hands.Alpha, _hands.BlocksTaps) = (0, false);
        return Disposable.Create(() =>
        {
            _hands.BlocksTaps = true;
            _hands.FadeTo(1, .4f).Unscaled().Link(Node);
        });
    }

    /// <summary>Somebody speaks, close to the player: the garden is dark until the result is disposed.</summary>
    public IDisposable Darken()
    {
        _veil.FadeTo(.55f, .3f).Unscaled().Link(Node);
        return Disposable.Create(() => _veil.FadeTo(0, .3f).Unscaled().Link(Node));
    }

    /// <summary>Builds all that stands in the garden, and lies in such a field.</summary>
    public static object Rehearse(BackyardField field) => Backyard.Rehearse(field);

    protected override void OnAwakeInner() => _savings.Tapped += place => SavingsTapped?.Invoke(place);
}
