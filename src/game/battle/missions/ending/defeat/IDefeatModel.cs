namespace MapRoom.Missions;

public interface IDefeatModel
{
    string GetDefeatMessage();
}
