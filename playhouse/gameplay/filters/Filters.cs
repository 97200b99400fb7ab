namespace Playhouse.Gameplay;

/// <summary>Asks filters for permission. Without a filter, everything is permitted.</summary>
internal static class Filters
{
    /// <summary>A block without a filter may always act.</summary>
    public static bool Permits(this IFilterBehaviour? filter) => filter?.IsPermitted() ?? true;

    /// <summary>Asks them in turn, up to the first that refuses.</summary>
    public static bool Permit(this IFilterBehaviour[] filters) => Array.TrueForAll(filters, static filter => filter.IsPermitted());
}
