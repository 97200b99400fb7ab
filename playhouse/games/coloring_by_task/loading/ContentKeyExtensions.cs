namespace Playhouse.Games.ColoringByTask;

/// <summary>Releases what was requested, unless there is nothing or it was released before.</summary>
internal static class ContentKeyExtensions
{
    public static void ReleaseIfValid(this TemplateInstance? handle)
    {
        if (handle is { Valid: true })
            handle.Release();
    }

    public static void ReleaseIfValid(this ContentLoad? handle)
    {
        if (handle is { Valid: true })
            handle.Release();
    }
}
