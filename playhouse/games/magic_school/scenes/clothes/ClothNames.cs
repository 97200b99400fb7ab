namespace Playhouse.Games.MagicSchool;

/// <summary>The clothes of either game, by their kind.</summary>
internal static class ClothNames
{
    /// <summary>Each cloth's name begins with that of its kind.</summary>
    public static IEnumerable<T> Of<T>(Enum kind) where T : struct, Enum =>
        Enum.GetValues<T>().Where(name => $"{name}".StartsWith($"{kind}", StringComparison.Ordinal));
}
