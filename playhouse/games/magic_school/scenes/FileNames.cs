using System.Text.RegularExpressions;

namespace Playhouse.Games.MagicSchool;

/// <summary>What drawings and sounds are called that belong to a name in the code.</summary>
internal static partial class FileNames
{
    /// <summary>"PotionsMixColor" becomes "potions-mix-color", and "Potions_BeardGrow" "potions-beard-grow".</summary>
    public static string Of(string name) => Words().Replace(name, "-").Replace("_", "").ToLowerInvariant();

    /// <summary>The drawing of an element in the panel.</summary>
    public static string Of(GameType game, Enum element) => Of($"{game}{element}");

    [GeneratedRegex("(?<=[a-z0-9_])(?=[A-Z])")]
    private static partial Regex Words();
}
