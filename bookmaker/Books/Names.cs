/*
 * Derives folder names from type names with one generated regular expression.
 */
using System.Text.RegularExpressions;

namespace Bookmaker;

internal static partial class Names
{
    /// <summary>"PostForMole" as folders are called: "post-for-mole".</summary>
    public static string Dashed(string name) => Capital().Replace(name, "-$0").ToLowerInvariant();

    /// <summary>
    /// The lookbehind skips a capital at the start, so the result has no leading dash.
    /// </summary>
    [GeneratedRegex(@"(?<!^)\p{Lu}")]
    private static partial Regex Capital();
}
