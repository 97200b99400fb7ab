namespace Playhouse.Services;

/// <summary>Sits on the compositor's object, and is set up by it.</summary>
public interface IAnalyticComponent
{
    /// <summary>Comes while the compositor wakes, which may be before this component does.</summary>
    void InitComponent(AnalyticCompositor compositor);
}
