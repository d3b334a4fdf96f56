namespace MapRoom.Playback;

/// <summary>What a click on the skip panel does during a run of the playback.</summary>
public enum AnimationSkip
{
    NotAllowed = 0,

    /// <summary>Cuts the clip that plays short; the next one is animated again.</summary>
    OneByOne = 1,

    /// <summary>Nothing more is animated until the run ends.</summary>
    AllAtOnce = 2,
}
