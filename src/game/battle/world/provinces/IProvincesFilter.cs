namespace MapRoom.World;

public interface IProvincesFilter
{
    bool IsProvinceFits(int provinceId);
}
