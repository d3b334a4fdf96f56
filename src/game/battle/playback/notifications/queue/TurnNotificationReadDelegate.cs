namespace MapRoom.Playback;

public delegate void TurnNotificationReadDelegate(int turnNumber, int notificationId);
