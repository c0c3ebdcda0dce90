namespace LiveOps;

/// <summary>Keeps its part of what the backend answers.</summary>
public interface IBackendRepository
{
    void Update(ResponseDto response);
}
