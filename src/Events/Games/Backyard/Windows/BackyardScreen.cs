using System.Numerics;
using R3;

namespace Events;

/// <summary>The page of Victor's Backyard: his garden, the shelf with his chests, and the player's shovels.</summary>
public sealed partial class BackyardScreen : GamePage
{
    /// <summary>How many seconds the buttons take to slide in.</summary>
    internal const float HandsTime = .45f;

    public override string WindowType => "DiggingMainScreen";

    protected override SoundRecipe Song => Songs.Backyard;

    /// <summary>The picture of the garden, and its show.</summary>
    public Backyard Garden => _garden;

    public RoundButton InfoButton => _info;
    public KitButton ShovelsButton => _dig;
    public KitButton MoreShovelsButton => _purse.Plus!;

    /// <summary>Leaves a bed of presents.</summary>
    public KitButton SkipButton => _skip;

    /// <summary>Whether the bed is one of presents, which can be left.</summary>
    public bool HasPresents
    {
        set
        {
            // Whoever was tapping to see the next bed mustn't leave it at once.
            if (value && !_presents.ActiveSelf)
                Runtime.Current.Pointers.LetRest();
            _presents.ActiveSelf = value;
        }
    }

    public BottomTab QuestsTab => _quests;
    public BottomTab ShopTab => _shop;

    /// <summary>A chest on the shelf was tapped, by its place.</summary>
    public Observable<int> SavingsTapped => _savings.Tapped;

    /// <summary>The commercial for shovels: the picture of its price, and how many it brings. Null when none is left.</summary>
    public (Sprite Price, string Shovels)? Video
    {
        set
        {
            _offer.Node.ActiveSelf = _purse.HasGift = value is not null;
            if (value is var (price, shovels))
                (_offer.Icon, _offer.Text) = (price, shovels);
        }
    }

    /// <summary>The chest for which the player digs, from 0; 5 when all are gone.</summary>
    public int Next { set => _savings.Show(value); }

    /// <summary>How often the shelf was filled, and how often it will be.</summary>
    public (int Number, int Of) Stage { set => _savings.Stage.Text = "backyard_stage".Localized(value.Number, value.Of); }

    /// <summary>Hides all but the garden, until the result is disposed. Meanwhile, a tap anywhere ends what is seen there.</summary>
    public IDisposable HideHands()
    {
        (_hands.Alpha, _hands.BlocksTaps, _anywhere.Node.ActiveSelf) = (0, false, true);
        return Disposable.Create(() =>
        {
            (_hands.Alpha, _hands.BlocksTaps, _hands.Interactable, _anywhere.Node.ActiveSelf) = (1, true, false, false);
            Slide(_top, new(0, 260)).OnComplete(() => _hands.Interactable = true);
            Slide(_shelf, Lying.IsNow ? new(520, 0) : new(0, -620));
            Slide(_foot.Node, Lying.IsNow ? new(-420, 0) : new(0, -620));
        });

        Tween Slide(Node part, Vector2 from) => part.Rect.SlideTo(default, HandsTime).From(from).Ease(Ease.OutCubic).Unscaled().Link(Node, completes: true);
    }

    /// <summary>Darkens the garden while its owners talk, until the result is disposed. Whoever of them is large on the screen isn't seen there.</summary>
    public IDisposable Darken(PlayerDialogueScreen talk)
    {
        _veil.FadeTo(.55f, .3f).Unscaled().Link(Node);
        talk.Regrouped += _garden.HideDoubles;
        return Disposable.Create(() =>
        {
            talk.Regrouped -= _garden.HideDoubles;
            _garden.HideDoubles([]);
            _veil.FadeTo(0, .3f).Unscaled().Link(Node);
        });
    }

    /// <summary>Throws some confetti.</summary>
    public void Celebrate() => _confetti.Play();

    /// <summary>Builds all that stands in the garden, and what lies in a field.</summary>
    public static object Rehearse(BackyardField field) => Backyard.Rehearse(field);
}
