namespace MapRoom.Framework;

/// <summary>What the player sees before the game starts: logos and, once, the consent.</summary>
public abstract class SplashScreen : BaseBehaviour
{
    public abstract event SplashScreenCompletedDelegate OnCompleted;
}
