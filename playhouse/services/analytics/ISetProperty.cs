namespace Playhouse.Services;

/// <summary>Takes facts that hold for all later events.</summary>
public interface ISetProperty : IAnalyticType
{
    void SetUserProperty(string key, Dictionary<string, object> property);

    void SetUserProperty(string key, object property);

    void SetUserProperties(Dictionary<string, object> properties);
}
