namespace MapRoom.Commands;

public delegate void OnImportantDefeatDelegate(int lostCountryId, int provinceId, float readiness);

public interface IImportantDefeatReadinessChangeAction
{
    event OnImportantDefeatDelegate OnImportantDefeat;
}
