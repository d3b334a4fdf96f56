namespace MapRoom.Framework;

public interface IAsyncDataInitializer
{
    IEnumerator LoadData();
}
