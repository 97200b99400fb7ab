namespace Playhouse.Shell;

/// <summary>The shape of what the main camera shows at the moment when this is made; 4:3 without a camera.</summary>
public sealed class ScreenResolution
{
    public ScreenResolutionType ScreenResolutionType { get; } = Camera.Main?.Aspect switch
    {
        > 2.1f => ScreenResolutionType.Type195X9,
        > 1.6f => ScreenResolutionType.Type16X9,
        _ => ScreenResolutionType.Type4X3,
    };
}
