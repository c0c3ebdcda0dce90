namespace Events;

sealed class UfoVisitButton(UfoVisit visit, MUI ui, ClocksService clocks)
    : OperationButton<UfoVisitPopup>(visit, GameScreenScrollElementType.UfoVisit, new(0xB8F88A, 0x4AA85A), ui, clocks, UfoIcons.Saucer);
