namespace Playhouse.Shell;

/// <summary>The colors of several buttons.</summary>
public sealed class CustomButtonColorTemplate : Component
{
    internal Color normal;
    internal Color pressed;
}
