namespace LiveOps;

/// <summary>Keeps the payments within the saved game, so that they reach the disk and other machines together with their goods.</summary>
public interface IExternalPaymentStorage
{
    string GetExternalPaymentState();
    void SetExternalPaymentState(string state);
}
