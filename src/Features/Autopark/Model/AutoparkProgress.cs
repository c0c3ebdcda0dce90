namespace Features;

/// <summary>Holds what is saved of the collection. Every change reaches the disk at once.</summary>
public sealed class AutoparkProgress
{
    internal AutoparkSavedData Data { get; } = PrefsManager.GetRecord<AutoparkSavedData>(AutoparkKeys.AutoparkSave);

    internal void Change(Action<AutoparkSavedData> change) => PrefsManager.Together(() =>
    {
        change(Data);
        PrefsManager.SetRecord(AutoparkKeys.AutoparkSave, Data);
        PrefsManager.ForceSave();
    });
}
