namespace Playhouse.Core;

internal static class WholeNumber
{
    /// <summary>An int as long as it fits, which table trees have most.</summary>
    public static object Of(long number) => number == (int)number ? (int)number : (object)number;
}
