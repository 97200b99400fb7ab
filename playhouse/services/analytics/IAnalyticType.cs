namespace Playhouse.Services;

/// <summary>Speaks for one analytics service.</summary>
public interface IAnalyticType : IAnalyticComponent
{
    AnalyticsType TypeAnalytics { get; }
}
