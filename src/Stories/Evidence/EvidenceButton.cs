using R3;

namespace Stories;

/// <summary>
/// Opens Nevada's board, or the model of a later state, and counts the full drawers there. As long as there are too few clues for a board, it
/// has a padlock, and says where the next one is.
/// </summary>
public sealed class EvidenceButton(Evidence evidence, BaseTutorialService tutorials, MUI ui, TipController tips, Scope services, Linker level) : ISideButton
{
    static readonly Sprite Clues = new("evidence", new Drawing(100, 100, canvas =>
    {
        canvas.Part(Shape.Box(8, 14, 84, 74, 7), 0xE8B07A, 0xB8703C);
        canvas.Turned(-8, 34, 50, () => canvas.Part(Shape.Box(18, 32, 30, 36, 3), 0xFFFFFF, 0xFFE9CC, 4, 1));
        canvas.Turned(7, 68, 50, () => canvas.Part(Shape.Box(54, 40, 30, 36, 3), 0xFFFFFF, 0xFFE9CC, 4, 1));
        canvas.Fill(Shape.Circle(33, 51, 9), 0x8A5AD8);
        canvas.Fill(Shape.Circle(69, 59, 9), 0x2F9AD8);
        canvas.Line(Shape.Path("M32 32 Q52 52 70 38"), 6, 0xE0283A);
        canvas.Part(Shape.Circle(32, 31, 7), 0xFF8A7A, 0xE0283A, 3, 1);
        canvas.Part(Shape.Circle(70, 38, 7), 0xFF8A7A, 0xE0283A, 3, 1);
    }) { Bleed = new(10) });

    public GameScreenScrollElementType Type => GameScreenScrollElementType.Evidence;

    /// <summary>The window that the button opens.</summary>
    public ClueBoard Board => evidence.Case.State == StateName.Nevada ? ui.GetWindow<EvidenceBoard>() : ui.GetWindow<EvidenceMap>();

    /// <summary>The button itself, once the main screen is built.</summary>
    public RoundButton Round { get; private set; }

    public RoundButton Build(Kit kit)
    {
        Round = kit.RoundEventButton(Clues, new(0xB98AFF, 0x6E42D8));
        Round.Clicked += () =>
        {
            if (evidence.IsOpen)
                Board.OpenByFade();
            else
                tips.ShowTip(services.Get<NextClue>().Text, Round.Rect);
        };
        var ended = tutorials.Queue.EventCompleted.Where(holder => holder is IEvidenceTutorial).AsUnitObservable();
        level.Own(evidence.Changed.Merge(ended).Prepend(Unit.Default).Subscribe(_ => Refresh()));
        return Round;
    }

    public void Refresh()
    {
        Round.Node.ActiveSelf = evidence.Found > 0;
        Round.Badge.Text = evidence.IsPlanDue ? "!" : "";
        if (!evidence.IsPlanDue)
            Round.Badge.Count = evidence.IsOpen ? evidence.Ready.Count() : 0;
        Round.IsLocked = evidence is { Found: > 0, IsOpen: false };
    }
}
