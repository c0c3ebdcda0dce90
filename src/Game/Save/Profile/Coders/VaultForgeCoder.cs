namespace Game;

sealed class VaultForgeCoder : RecordCoder<VaultForgeSavedData, VaultForgeCoder.Short>
{
    protected override Short Shorten(VaultForgeSavedData forge) => new()
    {
        SvDtK = [.. forge._savedData.Keys],
        SvDtV = [.. forge._savedData.Values],
        VwDtK = [.. forge._viewingData.Keys],
        VwDtV = [.. forge._viewingData.Values.Select(Flag)],
    };

    protected override VaultForgeSavedData Restore(Short forge) => new()
    {
        _savedData = new(forge.SvDtK.Zip(forge.SvDtV, KeyValuePair.Create)),
        _viewingData = new(forge.VwDtK.Zip(forge.VwDtV.Select(Flag), KeyValuePair.Create)),
    };

    public sealed class Short
    {
        public List<string> SvDtK = [];
        public List<int> SvDtV = [];
        public List<string> VwDtK = [];
        public List<int> VwDtV = [];
    }
}
