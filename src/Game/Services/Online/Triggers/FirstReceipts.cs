using LiveOps;

namespace Game;

/// <summary>Remembers what the player has ever had, and tells of each thing once, when he has it for the first time.</summary>
sealed class FirstReceipts(OfferTriggerService triggers, ClientValueSource values)
{
    readonly Received _received = PrefsManager.GetRecord<Received>(TriggerKeys.LiveOpsOfferFirstTimeReceivedState);

    public void Tell()
    {
        Tell<ItemType>(TriggerType.CurrencyFirstTimeReceived, values.GetCurrencyBalance);
        Tell<ManagerCardType>(TriggerType.ManagerCardFirstTimeReceived, values.GetManagerCardBalance);
        Tell<VaultCardType>(TriggerType.VaultCardFirstTimeReceived, values.GetVaultCardBalance);
        Tell<LiveOps.BoosterType>(TriggerType.BoosterFirstTimeReceived, values.GetBoosterBalance);
    }

    void Tell<T>(TriggerType trigger, Func<T, int?> getAmount) where T : struct, Enum
    {
        foreach (var item in Enum.GetValues<T>())
        {
            var number = Convert.ToInt32(item);
            if (getAmount(item) is not > 0 || !_received.Items.Add($"{(int)trigger}:{number}"))
                continue;
            PrefsManager.SetRecord(TriggerKeys.LiveOpsOfferFirstTimeReceivedState, _received);
            triggers.TellReceived(trigger, number);
        }
    }

    sealed class Received
    {
        public HashSet<string> Items = [];
    }
}
