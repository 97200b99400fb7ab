namespace Playhouse.Services;

/// <summary>Takes events. Nobody learns whether they arrive.</summary>
public interface ISender : IAnalyticType
{
    void SendEvent(string eventName);

    void SendEvent(string eventName, EventProperties properties);
}
