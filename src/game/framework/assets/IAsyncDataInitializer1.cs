namespace MapRoom.Framework;

public interface IAsyncDataInitializer<in TParam>
{
    IEnumerator LoadData(TParam param);
}
