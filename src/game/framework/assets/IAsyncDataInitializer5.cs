namespace MapRoom.Framework;

public interface IAsyncDataInitializer<in TParam1, in TParam2, in TParam3, in TParam4, in TParam5>
{
    IEnumerator LoadData(TParam1 param1, TParam2 param2, TParam3 param3, TParam4 param4, TParam5 param5);
}
