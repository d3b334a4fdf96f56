namespace MapRoom.Meta;

public interface ICountriesTree : ITreeInfo<ICountryInTreeInfo>;
