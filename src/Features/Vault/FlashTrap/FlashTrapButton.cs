namespace Features;

sealed class FlashTrapButton(FlashTrapRun trap, MUI ui, ClocksService clocks)
    : OperationButton<FlashTrapPopup>(trap, GameScreenScrollElementType.FlashTrap, new(0xFFB0E0, 0x7A5CE8), ui, clocks);
