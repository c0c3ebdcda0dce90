namespace Game;

public sealed record ManagerCardFoundScreenModel(IReadOnlyList<ManagerCardConfig> Cards) : IShowCaseScreenWindowModel;

/// <summary>Presents managers who can be found from now on.</summary>
public sealed class ManagerFoundCardsScreen : ManagerCardShowcaseScreen<ManagerUINotFoundCard, ManagerCardFoundScreenModel>
{
    public override string WindowType => "ManagerFoundCardScreen";

    protected override string Title => "managers_in_town";

    protected override void InitializeCard(ManagerUINotFoundCard card, int index) => card.Initialize(Model.Cards[index]);
}
