namespace Events;

/// <summary>What the visitors leave for each car, and the button that waves them in.</summary>
sealed class UfoVisitPopup() : OperationPopup(HeaderLook.Purple)
{
    UfoVisit _visit;

    protected override TimedOperation Operation => _visit;

    void Construct(UfoVisit visit) => _visit = visit;

    protected override Node Picture(Kit kit) => kit.Icon(UfoIcons.Saucer, 480).Node;
}
