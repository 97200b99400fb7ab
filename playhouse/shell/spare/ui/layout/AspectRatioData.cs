namespace Playhouse.Shell;

/// <summary>A value for one shape of the screen.</summary>
public class AspectRatioData<T>
{
    internal ScreenResolutionType _resolutionType;
    internal T _value = default!;

    public ScreenResolutionType ResolutionType => _resolutionType;

    public T Value => _value;
}
