namespace Stage;

public static class AliveExtensions
{
    /// <summary>The thing itself, or null when it is null or gone. Works behind interfaces too.</summary>
    public static T? Alive<T>(this T? thing) where T : class => thing is IDestroyable { IsGone: true } ? null : thing;
}
