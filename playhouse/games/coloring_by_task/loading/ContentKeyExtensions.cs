namespace Playhouse.Games.ColoringByTask;

/// <summary>Gives back what was loaded, if it was and nobody else did.</summary>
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
