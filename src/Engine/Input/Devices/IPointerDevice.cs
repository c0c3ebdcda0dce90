namespace Engine;

/// <summary>Hears mouse and fingers from the system.</summary>
interface IPointerDevice
{
    /// <summary>Tells what has happened since the last time.</summary>
    void Poll(PointerQueue queue);
}
