namespace MapRoom.Commands;

public delegate void UserAttackedProvinceDelegate(int destinationProvinceId, CommandWarningClosedDelegate closedCallback);

/// <summary>Raised before the user attacks a province. Exactly one listener must answer, exactly once.</summary>
public interface IUserAttackEventProvider
{
    event UserAttackedProvinceDelegate OnUserAttackedProvince;
}
