namespace MapRoom.Framework;

public interface IProvincesLocalizator
{
    /// <summary>The name of a province in the current language.</summary>
    string GetProvinceName(int provinceId);
}
