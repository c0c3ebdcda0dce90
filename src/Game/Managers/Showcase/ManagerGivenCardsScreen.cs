namespace Game;

public sealed record ManagerCardGivenScreenModel(IReadOnlyList<ManagerCardGivenAdditionalData> AdditionalInfo) : IShowCaseScreenWindowModel
{
    public IReadOnlyList<ManagerCardConfig> Cards { get; } = [.. AdditionalInfo.Select(given => given.Card.Config)];
}

/// <summary>Presents the cards that a reward has just brought.</summary>
public sealed class ManagerGivenCardsScreen : ManagerCardShowcaseScreen<ManagerUILootCard, ManagerCardGivenScreenModel>
{
    public override string WindowType => "ManagerGiveCardScreen";

    protected override string Title => "managers_given";

    protected override void InitializeCard(ManagerUILootCard card, int index)
    {
        var given = Model.AdditionalInfo[index];
        card.Initialize(given.Card, given.Amount, given.IsNew);
    }
}
