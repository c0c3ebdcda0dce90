using static Game.RewardId;

namespace Game;

abstract class EarnCurrencyQuest(RewardId currency) : Quest
{
    protected override void SubscribeToEvents() => AddRises(Data.GameStats.Get(currency).Balance);
}

abstract class SpendCurrencyQuest(RewardId currency) : Quest
{
    protected override void SubscribeToEvents() => AddFalls(Data.GameStats.Get(currency).Balance);
}

sealed class EarnDogtagsQuest() : EarnCurrencyQuest(CurrencyManagerCurrencyTanks);

sealed class SpendDogtagsQuest() : SpendCurrencyQuest(CurrencyManagerCurrencyTanks);

sealed class EarnSpaceTequilaQuest() : EarnCurrencyQuest(CurrencyManagerCurrencyStarCity);

sealed class SpendSpaceTequilaQuest() : SpendCurrencyQuest(CurrencyManagerCurrencyStarCity);

sealed class EarnSwampMoonshineQuest() : EarnCurrencyQuest(CurrencyManagerCurrencySwamp);

sealed class SpendSwampMoonshineQuest() : SpendCurrencyQuest(CurrencyManagerCurrencySwamp);

sealed class EarnWhiskillerQuest() : EarnCurrencyQuest(CurrencyManagerCurrencyMafia);

sealed class SpendWhiskillerQuest() : SpendCurrencyQuest(CurrencyManagerCurrencyMafia);

sealed class EarnGemSandwichQuest() : EarnCurrencyQuest(CurrencyManagerCurrencyGemExtraction);

sealed class SpendGemSandwichQuest() : SpendCurrencyQuest(CurrencyManagerCurrencyGemExtraction);
