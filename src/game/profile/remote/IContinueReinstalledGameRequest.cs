namespace MapRoom.Profile;

public delegate void ContinueReinstalledGameRequestCompetedDelegate();

/// <summary>The offer to continue from the cloud, made once in an installation.</summary>
public interface IContinueReinstalledGameRequest
{
    void Perform(ContinueReinstalledGameRequestCompetedDelegate completedCallback);
}
