namespace MapRoom.Meta;

public delegate void UserLevelChangedDelegate();
public delegate void UserExperienceChangedDelegate();
public delegate void UserLevelUpCompletedDelegate();

public interface IUserLevelProvider
{
    event UserLevelChangedDelegate OnLevelChanged;
    event UserExperienceChangedDelegate OnExperienceChanged;

    int currentUserLevel { get; }

    /// <summary>From 0 to 1; 0 at the highest level.</summary>
    float experienceProgress { get; }

    /// <summary>A level-up is due.</summary>
    bool levelChanged { get; }

    /// <summary>Offers the reward. The level rises, by one, only when it is taken; surplus experience is dropped.</summary>
    void DoLevelUp(UserLevelUpCompletedDelegate completedDelegate);
}
