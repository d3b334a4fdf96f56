namespace MapRoom.Commands;

public delegate void UserAttackedProvinceDelegate(int destinationProvinceId, CommandWarningClosedDelegate closedCallback);

/// <summary>Tells that the user is about to attack a province. Exactly one listener answers, exactly once.</summary>
public interface IUserAttackEventProvider
{
    event UserAttackedProvinceDelegate OnUserAttackedProvince;
}
