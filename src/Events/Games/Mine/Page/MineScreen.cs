using R3;

namespace Events;

/// <summary>
/// The page of the mine: the picture, the player's drills, and the buttons for what he can buy. It knows no rules: the game listens to its taps, and
/// says what to show.
/// </summary>
public sealed partial class MineScreen : GamePage
{
    public override string WindowType => "GoldRushMainScreen";

    MAudio _audio;

    protected override SoundRecipe Song => Songs.GoldRush;

    /// <summary>Acts out what happens in the mine.</summary>
    public IMineShow Show => _mine;

    /// <summary>How many nuggets are in the block that opens next. The number rises out of the block.</summary>
    public int Found { private get; set; }

    /// <summary>The player has tapped a block.</summary>
    public Observable<Cell> BlockTapped => _mine.Tapped;

    /// <summary>Builds all models of a mine.</summary>
    public static object Rehearse(MineField mine)
    {
        var stage = new MineStage();
        stage.Build(mine);
        return stage;
    }

    /// <summary>The node that takes the taps on all blocks.</summary>
    public Node Mountain => _mine.Node;

    /// <summary>The place of a block on the screen, for tips and for the flight of rewards.</summary>
    public Rect PlaceOf(Cell block)
    {
        var (place, size) = (_mine.Seen(block), _mine.CellSize);
        return _anchor.At(Corner.Center, place.X, place.Y).Sized(size, size).Rect;
    }

    /// <summary>Throws some confetti.</summary>
    public void Celebrate() => _confetti.Play();

    void Construct(MAudio audio) => _audio = audio;

    protected override void OnAwakeInner()
    {
        _mine.Heard += sound => _audio.Play(sound);
        _mine.Opened += block =>
        {
            if (Found > 0)
                _found.Rise(block, $"+{Found}");
        };
    }
}
