namespace MapRoom.Framework;

public sealed record MetricsConfiguration(
    int sessionTimeoutSeconds, bool crashReporting, bool locationTracking, bool logs, bool handleFirstActivationAsUpdate,
    bool statisticsSending);
