namespace Stories;

/// <summary>The evidence of the present state, and where the player finds it on the screen.</summary>
public sealed record EvidenceDesk(Evidence Evidence, EvidenceButton Button, BaseTutorialService Tutorials, MUI Ui)
{
    public ClueBoard Board => Button.Board;
    public ClueCabinet Track => Ui.GetWindow<ClueCabinet>();

    /// <summary>Scrolls to the button. If it has only just appeared, it needs a moment to find its place.</summary>
    public async Task Focus(CancellationToken token)
    {
        await Wait.Frames(2, token);
        await Ui.GetWindow<GameScreen>().ColumnOf(Button.Type).Focus(Button.Type, token);
    }
}
