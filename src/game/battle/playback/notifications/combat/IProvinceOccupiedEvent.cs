namespace MapRoom.Playback;

public delegate void CapitalCapturedDelegate(int oldOwnerId, int newOwnerId);
public delegate void UserLostProvinceDelegate(int newOwnerId, int provinceId, bool isCapital);
public delegate void UserCapturedProvinceDelegate(int oldOwnerId, int provinceId, bool isCapital);

/// <summary>Land that troops have taken. A capital counts as one only when it is taken from its own country.</summary>
public interface IProvinceOccupiedEvent
{
    /// <summary>Only when the user is neither of the two.</summary>
    event CapitalCapturedDelegate OnCapitalCaptured;

    event UserLostProvinceDelegate OnUserLostProvince;

    event UserCapturedProvinceDelegate OnUserCapturedProvince;
}
