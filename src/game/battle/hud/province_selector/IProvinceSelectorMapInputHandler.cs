namespace MapRoom.Hud;

public delegate void ProvinceTouchedInSelectionModeDelegate(int provinceId);

/// <summary>Takes the clicks on the map away from ordinary play.</summary>
public interface IProvinceSelectorMapInputHandler
{
    void ListenForUserTouch(ProvinceTouchedInSelectionModeDelegate provinceTouchedCallback);

    void StopListenForUserTouch();
}
