namespace Stage;

public static class MortalExtensions
{
    /// <summary>The thing itself, or null when it is null or gone. Works behind interfaces too.</summary>
    public static T? Alive<T>(this T? thing) where T : class => thing is IMortal { IsGone: true } ? null : thing;
}
