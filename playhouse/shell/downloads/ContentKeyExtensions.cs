namespace Playhouse.Shell;

/// <summary>The keys by which scenes, packs and templates are loaded; "" for a setting that names none.</summary>
public static class ContentKeyExtensions
{
    public static string GetRuntimeKey(this string? reference) => reference ?? "";

    public static string GetRuntimeKey(this Template? reference) => reference?.Key ?? "";
}
