namespace MapRoom.Framework;

public delegate void SplashScreenCompletedDelegate();
