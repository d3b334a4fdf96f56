namespace MapRoom.Events;

public interface IEventProvinceGenerator
{
    IReadOnlyList<int> GenerateProvinces(
        EventProvincesParameters provincesInfo, IReadOnlyList<IPlayer> subject1, IReadOnlyList<IPlayer> subject2);
}
