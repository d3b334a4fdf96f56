namespace MapRoom.Framework;

/// <summary>The client of a service that tells where installations came from.</summary>
public interface IAttributionService
{
    void SetDebug(bool isOn);
    void Initialize(string devKey);
    void Start();
}
