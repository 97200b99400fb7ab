namespace Playhouse.Services;

/// <summary>The services that a sender can speak for. The game has one for the first only, the publisher's own.</summary>
public enum AnalyticsType
{
    Doruz,
    Amplitude,
    Facebook,
    Appsflyer,
    Ajust,
}
