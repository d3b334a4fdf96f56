namespace MapRoom.Hud;

/// <summary>Holds and drags are left unhandled, so they move the camera.</summary>
public sealed class ProvinceSelectorMapInputHandler(IProvincesTouchHandler mapGeneralTouchHandler, IUserCommandsHandler userCommandsHandler)
    : BaseObject, IProvinceSelectorMapInputHandler
{
    private ProvinceTouchedInSelectionModeDelegate? _provinceTouchedNotification;
    private int _lastTouchedProvinceId = IProvinceSelector.NoProvince;

    public void ListenForUserTouch(ProvinceTouchedInSelectionModeDelegate provinceTouchedCallback)
    {
        mapGeneralTouchHandler.Disable();
        _provinceTouchedNotification = provinceTouchedCallback;
        _lastTouchedProvinceId = IProvinceSelector.NoProvince;
        userCommandsHandler.OnProvinceTouchDown += TouchDown;
        userCommandsHandler.OnProvinceTouchUp += TouchUp;
    }

    public void StopListenForUserTouch()
    {
        userCommandsHandler.OnProvinceTouchDown -= TouchDown;
        userCommandsHandler.OnProvinceTouchUp -= TouchUp;
        mapGeneralTouchHandler.Enable();
        _provinceTouchedNotification = null;
    }

    private void TouchDown(int provinceId) => _lastTouchedProvinceId = provinceId;

    private void TouchUp(int provinceId)
    {
        if (provinceId == _lastTouchedProvinceId)
            _provinceTouchedNotification?.Invoke(provinceId);
    }
}
