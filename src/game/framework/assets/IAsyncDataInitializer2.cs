namespace MapRoom.Framework;

public interface IAsyncDataInitializer<in TParam1, in TParam2>
{
    IEnumerator LoadData(TParam1 param1, TParam2 param2);
}
