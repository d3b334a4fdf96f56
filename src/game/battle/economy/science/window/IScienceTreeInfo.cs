namespace MapRoom.Economy;

public interface IScienceTreeInfo : ITreeInfo<ITechnologyInTreeInfo>;
